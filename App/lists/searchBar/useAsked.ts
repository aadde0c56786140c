import { useCallback, useState } from 'react';
import { useLater } from '../../ui/useLater';

/** The text whose suggestions a field shows, and the ways to ask for those of another. */
export const useAsked = (getSuggestions: (text: string) => void) => {
  const [asked, setAsked] = useState('');
  const { later, cancel } = useLater();
  const ask = useCallback(
    (text: string) => {
      setAsked(text);
      getSuggestions(text);
    },
    [getSuggestions],
  );
  /** Asks once the typing pauses. */
  const askLater = useCallback((text: string) => later(() => ask(text)), [ask, later]);
  /** An emptied field shows at once what it has without asking. */
  const forget = useCallback(() => setAsked(''), []);
  return { asked, ask, askLater, cancel, forget };
};

import { useCallback, useEffect, useRef, useState } from 'react';

const AFTER_LAST_KEY_MS = 350;

/** The text whose suggestions a field shows, and the ways to ask for those of another. */
export const useAsked = (getSuggestions: (text: string) => void) => {
  const [asked, setAsked] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  const ask = useCallback(
    (text: string) => {
      setAsked(text);
      getSuggestions(text);
    },
    [getSuggestions],
  );
  /** Asks once the typing pauses. */
  const askLater = useCallback(
    (text: string) => {
      cancel();
      timer.current = setTimeout(ask, AFTER_LAST_KEY_MS, text);
    },
    [ask, cancel],
  );
  /** An emptied field shows at once what it has without asking. */
  const forget = useCallback(() => setAsked(''), []);
  return { asked, ask, askLater, cancel, forget };
};

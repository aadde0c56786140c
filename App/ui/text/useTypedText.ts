import { useState } from 'react';
import { useLater } from '../useLater';

/** The text of a search field, and word of it once nobody has typed for a while. */
export const useTypedText = (onRest: (text: string) => void, restMs?: number) => {
  const [text, setText] = useState('');
  const { later } = useLater(restMs);
  const type = (typed: string) => {
    setText(typed);
    later(() => onRest(typed));
  };
  return { text, type };
};

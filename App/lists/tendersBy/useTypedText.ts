import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** The text of a search field, and word of it once nobody has typed for a while. */
export const useTypedText = (restMs: number, onRest: (text: string) => void) => {
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const rest = useEffectEvent(onRest);
  useEffect(() => () => clearTimeout(timer.current), []);
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => rest(typed), restMs);
  };
  return { text, type };
};

import { useCallback, useRef, useState } from 'react';

/** A state that can be read in the very event that changed it, before the form is drawn again. */
export const useReadableState = <Value extends object>(start: () => Value) => {
  const [value, setValue] = useState(start);
  const latest = useRef(value);
  return {
    value,
    read: useCallback(() => latest.current, []),
    change: useCallback((step: (before: Value) => Value) => {
      latest.current = step(latest.current);
      setValue(latest.current);
    }, []),
  };
};

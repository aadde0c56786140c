import { useEffect } from 'react';
import { nounFor } from '../core/CommonUtils';
import { announce } from '../platform/input/announce';

/** Has a screen reader, which stays with the field, say what is suggested under it. */
export const useToldSuggestions = (count: number, first = ''): void =>
  useEffect(() => {
    if (first) announce(`${count} ${nounFor(count, 'suggestion')}: ${first}`);
  }, [count, first]);

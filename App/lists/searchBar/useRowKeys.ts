import { useCallback, useState } from 'react';
import type { TextInputKeyPressEvent } from 'react-native';
import type { SearchItem } from '../../tenders/lists/searchTypes';

interface Keys {
  /** The rows under the field, asked for only when a key needs them. */
  readonly rows: () => readonly SearchItem[];
  readonly onPick: (item: SearchItem) => void;
  readonly onEscape: () => void;
  /** The focus moves on to what may lie under the rows. */
  readonly onTab?: () => void;
}

/** The row that the arrow keys have reached. A list that changes under them no longer has it. */
export interface ActiveRow {
  readonly item: SearchItem;
  readonly index: number;
}

/** While letters are being composed, the keys belong to that. */
const isComposing = ({ nativeEvent }: TextInputKeyPressEvent): boolean =>
  'isComposing' in nativeEvent && nativeEvent.isComposing === true;

/**
 * Lets a keyboard go through the rows without leaving the field: arrows move, Enter picks, Escape
 * closes. The keyboard on a phone's screen has none of these but Enter.
 */
export const useRowKeys = ({ rows, onPick, onEscape, onTab }: Keys) => {
  const [active, setActive] = useState<ActiveRow>();

  const press = (key: string): boolean => {
    if (key === 'Escape') {
      onEscape();
      return true;
    }
    if (key === 'Tab') onTab?.();
    if (key !== 'Enter' && key !== 'ArrowDown' && key !== 'ArrowUp') return false;
    const items = rows();
    const at = active ? items.indexOf(active.item) : -1;
    if (key === 'Enter') {
      const item = items[at];
      if (item) onPick(item);
      return Boolean(item);
    }
    // Before the first row and after the last one the keys come back to the field.
    const places = items.length + 1;
    const index = ((at + 1 + (key === 'ArrowDown' ? 1 : -1) + places) % places) - 1;
    const item = items[index];
    setActive(item && { item, index });
    return true;
  };

  return {
    active,
    leaveRows: useCallback(() => setActive(undefined), []),
    onKeyPress: (event: TextInputKeyPressEvent) => {
      if (!isComposing(event) && press(event.nativeEvent.key)) event.preventDefault();
    },
  };
};

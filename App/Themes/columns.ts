import { StyleSheet } from 'react-native';

/** How wide content grows in a window that has room to spare. */
export const columnWidths = { list: 680, cards: 1200, form: 440, menu: 320 } as const;

const column = { width: '100%', alignSelf: 'center' } as const;

/** Content of such a width in the middle of the window. */
export const columns = StyleSheet.create({
  list: { ...column, maxWidth: columnWidths.list },
  /** Two cards side by side, and the bars above them. */
  cards: { ...column, maxWidth: columnWidths.cards },
  form: { ...column, maxWidth: columnWidths.form },
});

export type ColumnName = keyof typeof columns;

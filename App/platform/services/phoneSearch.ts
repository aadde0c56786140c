export interface SearchIndexItem {
  readonly title: string;
  readonly contentDescription: string;
  readonly uniqueIdentifier: string;
  /** Names a group of items that can be deleted together. */
  readonly domain: string;
}

/**
 * The phone's own search. No maintained library reaches it yet, and browsers have none, so these
 * complete at once and nothing is found outside the app. A build that gets one connects it here.
 */
export const indexItems = async (_items: readonly SearchIndexItem[]): Promise<void> => {};
export const deleteAllItems = async (): Promise<void> => {};

/** Tells which item started the app and which are tapped later. */
export const onFoundItem = (_open: (identifier: string) => void): void => {};

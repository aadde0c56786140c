import * as StoreReview from 'expo-store-review';

/**
 * Asks for a rating in the store's own sheet; false where the store offers none. Stores tell
 * nobody whether the user rated, nor whether they really showed the sheet.
 */
export const requestReview = async (): Promise<boolean> => {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
};

/*
 * Lets the user pick a file and passes on the browser's own `File`, which is already a `Blob` that
 * forms can send.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { PickedDocument } from './documentPicker';

export const pickDocument = async (
  types: readonly string[],
): Promise<PickedDocument | undefined> => {
  const { assets } = await getDocumentAsync({ type: [...types], base64: false });
  // A cancelled dialog has no assets, so the result is undefined.
  const content = assets?.[0]?.file;
  return content && { name: content.name, size: content.size, content };
};

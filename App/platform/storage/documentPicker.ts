import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { openSystemDialog } from '../layers/layers';

export interface PickedDocument {
  readonly name: string;
  /** In bytes. */
  readonly size: number;
  /** What a form sends. */
  readonly content: Blob;
}

/** Lets the user pick one file of the given MIME types; nothing when they think better of it. */
export const pickDocument = async (
  types: readonly string[],
): Promise<PickedDocument | undefined> => {
  const { assets } = await openSystemDialog(() => getDocumentAsync({ type: [...types] }));
  const [asset] = assets ?? [];
  if (!asset) return undefined;
  const { name, mimeType: type } = asset;
  const copy = new File(asset.uri);
  // The phone's forms take whatever has a name, a type and its bytes. The copy has another name.
  const content = { name, type, bytes: () => copy.bytes() } as unknown as Blob;
  return { name, size: asset.size ?? copy.size, content };
};

import type { TextMap } from '../../core/textMap';

/**
 * What was typed into forms that an end of the session closed, by form and account. It lives as
 * long as the process, and only the same account gets it back.
 */
const drafts = new Map<string, TextMap<string>>();

export const draftOf = (name: string): TextMap<string> | undefined => drafts.get(name);

export const keepDraft = (name: string, values: TextMap<string>): void => {
  drafts.set(name, values);
};

/** For whoever closes a form on purpose, saved or not. */
export const forgetDrafts = (): void => drafts.clear();

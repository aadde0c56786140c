interface SentDocument {
  /** Nothing for one that the server has already. */
  readonly content?: Blob;
  readonly name: string;
}

/**
 * A stage of a contract as the server takes it: one part for each document, an empty one for those
 * that it has, and the rest as JSON after them.
 */
export const stageForm = (model: object, documents: readonly SentDocument[] = []): FormData => {
  const form = new FormData();
  for (const { content, name } of documents) {
    if (content) form.append('file', content, name);
    else form.append('file', '');
  }
  form.append('model', JSON.stringify(model));
  return form;
};

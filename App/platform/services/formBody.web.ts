/**
 * Returns the form itself, since a browser's fetch writes the multipart body and its boundary.
 */
export const formBody = (form: FormData): BodyInit => form;

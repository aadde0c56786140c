/**
 * Writes a request's path and query; every value in it is percent-encoded here, and only here.
 * A path segment that is empty or made of dots would name another endpoint, so it is refused.
 */
export const address = (
  texts: TemplateStringsArray,
  ...values: readonly (string | number | boolean)[]
): string =>
  texts.reduce((written, text, index) => {
    const value = String(values[index - 1]);
    if (written.endsWith('/') && ['', '.', '..'].includes(value)) {
      throw new Error(`No id for ${written}`);
    }
    return written + encodeURIComponent(value) + text;
  });

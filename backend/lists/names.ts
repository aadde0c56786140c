const known = new Map<string, string>();

/**
 * The form in which names are compared. The app's links write "Jammu and Kashmir" as
 * "jammu-and-kashmir" and read it back as "Jammu And Kashmir".
 */
export const normalName = (name: string): string =>
  name
    .toLowerCase()
    .replaceAll('&', ' and ')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

/** For names of the catalogue, of which there are few and which are compared all the time. */
export const knownName = (name: string): string => {
  let normal = known.get(name);
  if (normal === undefined) {
    normal = normalName(name);
    known.set(name, normal);
  }
  return normal;
};

export const MOST_CATEGORIES = 3;

/** The chosen categories, the newest first. A full choice takes no other. */
export const toggleCategory = (chosen: readonly string[], name: string): readonly string[] => {
  if (chosen.includes(name)) return chosen.filter((other) => other !== name);
  return chosen.length < MOST_CATEGORIES ? [name, ...chosen] : chosen;
};

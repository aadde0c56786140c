/** Names by themselves in small letters: servers, links and people differ in their capitals. */
const byKey = (names: Iterable<string>): ReadonlyMap<string, string> => {
  const known = new Map<string, string>();
  for (const name of names) {
    const key = name.toLowerCase();
    if (!known.has(key)) known.set(key, name);
  }
  return known;
};

/** Finds a name in a list, and gives it as it is written there. */
export const nameFinder = (names: Iterable<string>): ((name: string) => string | undefined) => {
  const known = byKey(names);
  return (name) => known.get(name.toLowerCase());
};

/** The list without names that stand there already in other capitals. */
export const eachNameOnce = (names: Iterable<string>): readonly string[] => [
  ...byKey(names).values(),
];

import { CHANGED_ELSEWHERE } from '../../core/api/reply';

export const MOST_CATEGORIES = 3;

export interface CategoriesForm {
  /** The chosen categories, the newest first. */
  readonly sectors: readonly string[];
  /** What its user has changed of them: another phone may change the rest. */
  readonly added: readonly string[];
  readonly removed: readonly string[];
}

/** The form of a contract with these categories, with what its user has changed. */
export const changedCategories = (
  names: readonly string[],
  { added = [], removed = [] }: Partial<CategoriesForm>,
): CategoriesForm => ({
  sectors: [...added, ...names.filter((name) => !added.includes(name) && !removed.includes(name))],
  added,
  removed,
});

/** Why they can't be sent, since others have changed some. What a contract has had before may be more. */
export const refusalOf = ({ sectors, added }: CategoriesForm): string | undefined => {
  if (sectors.length === 0) return CHANGED_ELSEWHERE;
  const isTooMuch = added.length > 0 && sectors.length > MOST_CATEGORIES;
  return isTooMuch ? `Max (${MOST_CATEGORIES}) Categories can be added` : undefined;
};

/** A full choice takes no other. */
export const toggleCategory = (
  { sectors, added, removed }: CategoriesForm,
  name: string,
): Partial<CategoriesForm> => {
  if (sectors.includes(name))
    return { added: added.filter((other) => other !== name), removed: [...removed, name] };
  return sectors.length < MOST_CATEGORIES ? { added: [name, ...added] } : {};
};

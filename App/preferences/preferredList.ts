import type { AppState } from '../core/store/AppState';
import { isEmptyRecord } from '../core/textMap';
import { asksForEverything, isSameChoice } from '../filters/closeRule';
import { applyFilters } from '../tenders/lists/searchTransformers';
import type { TendersState } from '../tenders/slice/tendersState';

/**
 * Whether a list without its search is the one that the preferences make, in whatever order: it is
 * still to learn what they come to, or its filters are just that, also after others were tried.
 */
export const isPreferredList = ({
  isPreference,
  filterId,
  filters: { sort, ...filters },
  preferredFilters,
}: TendersState): boolean => {
  if (filterId) return false;
  const isKnown = !isEmptyRecord(preferredFilters);
  return (
    (isPreference && asksForEverything(filters)) ||
    (isKnown && isSameChoice(filters, preferredFilters))
  );
};

/** The list asks for whatever the preferences are by now. */
export const askForPreferences = (tenders: TendersState): TendersState =>
  applyFilters(
    { ...tenders, filters: { ...tenders.defaultFilters, sort: tenders.filters.sort } },
    { isPreference: true },
  );

/**
 * The list with the preferences as the user has changed them, if it is still made of former ones. One
 * that they have narrowed themselves follows when it isn't any more.
 */
export const withChangedPreference = ({ tenders }: AppState): TendersState | undefined => {
  const { preferenceAskedAt, preferenceChangedAt } = tenders;
  return preferenceAskedAt < preferenceChangedAt && isPreferredList(tenders)
    ? { ...askForPreferences(tenders), preferenceAskedAt: preferenceChangedAt }
    : undefined;
};

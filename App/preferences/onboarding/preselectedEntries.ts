import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { choices } from '../../core/shapes';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { chosenValues } from '../../tenders/filters/filterValues';
import { setSearchItem } from '../../tenders/lists/searchTransformers';
import type { Entries } from './captureEntries';
import { storedEntries } from './capturePayload';

/** What the app knows already of the places that a new user may be interested in. */
const nearby = ({ name }: CaptureKind, state?: string): readonly string[] => {
  if (name === 'GEOGRAPHY') return ['India'];
  return name === 'LOCATION' && state ? [state] : [];
};

/**
 * What the account has saved already. Without anything: where the user is, what the list is filtered
 * by, and what the record opened last is about. A search alone says nothing of a lasting interest.
 */
export const preselectedEntries = (
  kind: CaptureKind,
  held: Pick<AppState, 'login' | 'tenders'>,
): Entries => {
  const stored = storedEntries(held, kind);
  if (stored.length > 0) return stored;
  const { login, tenders } = held;
  const { filters } = setSearchItem(tenders, {});
  const known = choices([
    ...nearby(kind, login.userIpLocation.state),
    ...chosenValues(filters[FiltersMap[kind.name].filterKey]),
    ...(choices(ownValue(tenders.tenderDetailDataForFilterChips, kind.name)) ?? []),
  ]);
  return (known ?? [])
    .filter(Boolean)
    .map((value) => (kind.name === 'LOCATION' ? { meta: value } : { name: value }));
};

import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { choices } from '../../core/shapes';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { chosenValues } from '../../tenders/filters/filterValues';
import type { Entries } from './captureEntries';

/** What the app knows already of the places that a new user may be interested in. */
const nearby = ({ name }: CaptureKind, state?: string): readonly string[] => {
  if (name === 'GEOGRAPHY') return ['India'];
  return name === 'LOCATION' && state ? [state] : [];
};

/** Where the user is, what the list is filtered by, and what the record opened last is about. */
export const preselectedEntries = (
  kind: CaptureKind,
  { login, tenders }: Pick<AppState, 'login' | 'tenders'>,
): Entries => {
  const known = choices([
    ...nearby(kind, login.userIpLocation.state),
    ...Object.keys(chosenValues(tenders.filters[FiltersMap[kind.name].filterKey])),
    ...(choices(ownValue(tenders.tenderDetailDataForFilterChips, kind.name)) ?? []),
  ]);
  return (known ?? [])
    .filter(Boolean)
    .map((value) => (kind.name === 'LOCATION' ? { meta: value } : { name: value }));
};

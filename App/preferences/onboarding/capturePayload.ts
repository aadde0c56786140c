import type { DefaultFilter } from '../../accounts/accountTypes';
import type { Capture, CapturePayload } from '../../accounts/loginActions';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import type { AppState } from '../../core/store/AppState';
import { mapOf, ownValue, type TextMap } from '../../core/textMap';
import { withListEdit } from '../../filters/saved/savedValues';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import { type Entries, labelOf } from './captureEntries';

type Values = TextMap<readonly string[]>;

const NO_VALUES: Values = {
  COUNTRY: [],
  GEO_REGION: [],
  POLITICAL_REGION: [],
  KEYWORD: [],
  LOCATION_STRING: [],
  PURCHASER_NAME: [],
};

/** Of two entries with one name the later one says what it is. */
const placesOf = (entries: Entries): Values => {
  const byName = new Map(entries.map((entry) => [entry.name ?? '', entry.tenderCountCriteria]));
  const named = (...criteria: readonly (string | undefined)[]) =>
    [...byName].filter(([, criterion]) => criteria.includes(criterion)).map(([name]) => name);
  return {
    COUNTRY: named('COUNTRY'),
    GEO_REGION: named('GEO_REGION', '', undefined),
    POLITICAL_REGION: named('POLITICAL_REGION'),
  };
};

const FILTER_OF = {
  KEYWORD: 'KEYWORD',
  AUTHORITY: 'PURCHASER_NAME',
  LOCATION: 'LOCATION_STRING',
} as const;

/** What is picked, as the filters that it fills. */
const valuesOf = (kind: CaptureKind, entries: Entries): Values =>
  kind.name === 'GEOGRAPHY'
    ? placesOf(entries)
    : { [FILTER_OF[kind.name]]: entries.map((entry) => labelOf(kind, entry)) };

type Held = Pick<AppState, 'login'>;

/** The standing filter as it was when the step opened. */
const standingValues = ({ login }: Held): Values => login.defaultFilterData.filter ?? {};

const PLACE_KEYS = ['COUNTRY', 'GEO_REGION', 'POLITICAL_REGION'] as const;

/** What was saved of a kind before; a save of its entries leaves it as it is. */
export const storedEntries = (held: Held, kind: CaptureKind): Entries => {
  const stored = standingValues(held);
  const read = (key: string) => ownValue(stored, key) ?? [];
  if (kind.name === 'GEOGRAPHY')
    return PLACE_KEYS.flatMap((key) =>
      read(key).map((name) => ({ name, tenderCountCriteria: key })),
    );
  const values = read(FILTER_OF[kind.name]);
  return values.map((value) => (kind.name === 'LOCATION' ? { meta: value } : { name: value }));
};

export const accountCountry = ({ login }: Held): string | undefined =>
  login.account?.appUserInfoDto?.country?.displayName;

/** What the step makes of the standing filter that asks for one kind alone. */
export const keywordCapture = (held: Held, kind: CaptureKind, picked: Entries): Capture => {
  const seen = standingValues(held);
  const made = { ...seen, ...valuesOf(kind, picked) };
  return kind.name === 'GEOGRAPHY' ? { seen, made, hasUserSetGeographies: true } : { seen, made };
};

/** What the step makes of it that asks for several kinds. A kind that nobody touched keeps what it had. */
export const filtersCapture = (
  held: Held,
  kinds: readonly CaptureKind[],
  captured: TextMap<Entries>,
): Capture => {
  const picked = kinds.flatMap((kind) => {
    const entries = ownValue(captured, kind.name);
    return entries ? Object.entries(valuesOf(kind, entries)) : [];
  });
  const seen = standingValues(held);
  return { seen, made: { ...NO_VALUES, ...seen, ...mapOf(picked) } };
};

/** The standing filter with what a step has changed; a new account has none yet. */
export const capturePayload = (
  { createdBy, dateCreated, dateModified, ...record }: DefaultFilter = {},
  { seen, made, ...answers }: Capture,
): CapturePayload => ({
  ...record,
  ...answers,
  filterName: record.filterName ?? MY_PREFERNCE_FILTER,
  filter: withListEdit(record.filter ?? {}, { seen, made }),
});

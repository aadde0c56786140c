/*
 * Turns the stored record into the chips of the cards and takes crossed-out chips out of it. A
 * chip has a name that identifies it within its field and a text for reading; removals go by the
 * name. withRemoval collects the names by field, and withoutRemoved applies them to whichever
 * record is stored by then, leaving both arguments unchanged.
 */
import type { AmountRange, UserPreference } from '../../accounts/accountTypes';
import type { NamedChoice } from '../../profile/profileTypes';
import { convertToUnit } from '../../tenders/filters/amounts/amountUnits';
import { readableName, stateName } from '../../tenders/filters/filterValues';
import type { IconName } from '../../ui/Icon';
import type { FollowedChip } from '../FollowedChips';
import { NAME_FIELDS, PREFERENCES_MAP, type PreferenceKind } from '../preferenceKinds';

interface CardFace {
  readonly kind: PreferenceKind;
  readonly icon: IconName;
  readonly noData: string;
}

const { LOCATION, AUTHORITY, TENDER_AMOUNT, EMD, KEYWORD } = PREFERENCES_MAP;

/** The cards of the screen in their order. */
export const CARDS: readonly CardFace[] = [
  {
    kind: LOCATION,
    icon: 'LocationPref',
    noData: 'Start adding your Location preferences!',
  },
  {
    kind: AUTHORITY,
    icon: 'LocationPref',
    noData: 'Start adding your Authority preferences!',
  },
  {
    kind: TENDER_AMOUNT,
    icon: 'AmountPref',
    noData: 'Start adding your Tender Amount preferences',
  },
  { kind: EMD, icon: 'AmountPref', noData: 'Start adding your EMD preferences!' },
  { kind: KEYWORD, icon: 'Keyword', noData: 'Start adding your Keywords preferences!' },
];

/**
 * The bounds identify a range: 5000 and 20000000 give '5000 - 20000000'. Chips and removals must
 * build the name alike, or a removal finds no match.
 */
export const rangeName = ({ first = 0, second = 0 }: AmountRange): string => `${first} - ${second}`;

/**
 * The name keeps the raw amounts because the text loses digits: 99999 reads as 99.99 K.
 */
const rangeChips = (range: AmountRange): readonly FollowedChip[] => {
  const { first = 0, second = 0 } = range;
  if (!first && !second) return [];
  const text = `${convertToUnit({ amount: first })} - ${convertToUnit({ amount: second })}`;
  return [{ name: rangeName(range), text }];
};

/** What people read of a name that the account follows. States are kept by their codes. */
const textOf = (
  field: (typeof NAME_FIELDS)[number],
  name: string,
  states: readonly NamedChoice[],
): string => {
  if (field === 'keywords') return name;
  if (field === 'authorities') return readableName(name);
  // Codes are compared without regard to capitals. An empty display name falls through to
  // stateName too, as does a state that isn't in the list yet.
  const code = name.toLowerCase();
  const state = states.find((known) => known.name?.toLowerCase() === code);
  return state?.displayName || stateName(name);
};

export const chipsOf = (
  { field }: PreferenceKind,
  preference: UserPreference,
  states: readonly NamedChoice[] = [],
): readonly FollowedChip[] =>
  field === 'value' || field === 'emd'
    ? rangeChips(preference[field] ?? {})
    : (preference[field] ?? []).map((name) => ({ name, text: textOf(field, name, states) }));

/** A range that was reset is still one that can be edited. */
export const isBlank = ({ field }: PreferenceKind, preference: UserPreference): boolean => {
  // A list of names is blank when it is missing or empty, whereas a range is blank only without
  // both bounds.
  if (field !== 'value' && field !== 'emd') return !preference[field]?.length;
  const { first, second } = preference[field] ?? {};
  return first === undefined && second === undefined;
};

/** The chips that the user has crossed out and not yet applied, by the field that holds them. */
export type Removals = { readonly [Field in PreferenceKind['field']]?: readonly string[] };

/**
 * A name that is added twice does no harm, as the names are looked up in a set or with includes.
 */
export const withRemoval = (
  removals: Removals,
  field: PreferenceKind['field'],
  name: string,
): Removals => ({ ...removals, [field]: [...(removals[field] ?? []), name] });

/** The record as it would be saved; the stored one itself where that changes nothing. */
export const withoutRemoved = (stored: UserPreference, removals: Removals): UserPreference => {
  // Copied only once something goes, since usePreferenceEdits compares identities to decide
  // whether there is anything to apply.
  let edited = stored;
  for (const field of NAME_FIELDS) {
    const removed = new Set(removals[field]);
    const kept = stored[field]?.filter((name) => !removed.has(name));
    // The filter can only leave names out, so an equal length means an equal list.
    if (kept && kept.length !== stored[field]?.length) edited = { ...edited, [field]: kept };
  }
  // A range is set to null because undefined would vanish from the JSON of a request.
  for (const field of ['value', 'emd'] as const)
    if (stored[field] && removals[field]?.includes(rangeName(stored[field])))
      edited = { ...edited, [field]: null };
  return edited;
};

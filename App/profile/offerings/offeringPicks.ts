import type { UserOffering } from '../profileTypes';

/** How many a company can have. */
export const MOST_OFFERINGS = 25;

type Offerings = readonly UserOffering[];

const without = (picked: Offerings, { offeringId }: UserOffering): Offerings =>
  picked.filter((one) => one.offeringId !== offeringId);

/** The latest comes first; one that was picked before moves there. */
export const pick = (picked: Offerings, offering: UserOffering): Offerings => [
  offering,
  ...without(picked, offering),
];

export const unpick = without;

const isAmong =
  (picked: Offerings) =>
  ({ offeringId }: UserOffering): boolean =>
    picked.some((one) => one.offeringId === offeringId);

interface Search {
  readonly text: string;
  readonly state: string;
  readonly found: Offerings;
}

/**
 * What is wrong with a text that is still in the search field when the picks are sent: nothing once
 * something that it found was picked.
 */
export const searchProblem = (
  { text, state, found }: Search,
  picked: Offerings,
): string | undefined =>
  !text.trim() || (state === 'done' && found.some(isAmong(picked)))
    ? undefined
    : 'Please add one of the offerings found, or clear the search.';

/** The second line of an offering. */
export const codeOf = ({ codeType, codeValue }: UserOffering): string | undefined =>
  codeType === 'HSN' ? `HSN: ${codeValue?.[0] ?? '-'}` : undefined;

export const titleOf = ({ offeringName = '', statusType }: UserOffering): string =>
  statusType ? `${offeringName} ( ${statusType} )` : offeringName;

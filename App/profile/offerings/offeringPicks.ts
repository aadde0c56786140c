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

/** The second line of an offering. */
export const codeOf = ({ codeType, codeValue }: UserOffering): string | undefined =>
  codeType === 'HSN' ? `HSN: ${codeValue?.[0] ?? '-'}` : undefined;

export const titleOf = ({ offeringName = '', statusType }: UserOffering): string =>
  statusType ? `${offeringName} ( ${statusType} )` : offeringName;

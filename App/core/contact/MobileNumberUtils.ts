const INDIA = '+91';

/** Puts the Indian dialling code in front of a number that lacks it. */
export const normalisePhoneNumber = <Absent extends null | undefined>(
  number: string | Absent,
): string | Absent => (!number || number.startsWith(INDIA) ? number : INDIA + number);

export const unNormalisePhoneNumber = <Absent extends null | undefined>(
  number: string | Absent,
): string | Absent => (number?.startsWith(INDIA) ? number.slice(INDIA.length) : number);

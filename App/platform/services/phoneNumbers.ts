/** The tables of every country's numbers are large, so they are read when a number is first tested. */
const library = (): typeof import('libphonenumber-js/max') => require('libphonenumber-js/max');

/** Whether a number that begins with its country's dialling code, such as "+91", can exist there. */
export const isExistingNumber = (number: string): boolean =>
  library().parsePhoneNumberWithError(number).isValid();

/** The phone has the tables with the rest of the code. */
export const loadPhoneNumbers = (): void => {};

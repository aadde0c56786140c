let library: typeof import('libphonenumber-js/max') | undefined;

export const isExistingNumber = (number: string): boolean => {
  if (!library) throw new Error('The tables of phone numbers were not loaded');
  return library.parsePhoneNumberWithError(number).isValid();
};

/** Every form may ask for a number, and none has to wait for the tables while it is filled in. */
export const loadPhoneNumbers = async (): Promise<void> => {
  library ??= await import('libphonenumber-js/max');
};

let library: typeof import('libphonenumber-js/max') | undefined;

/** Until the tables are there, the server alone tests a number. */
export const isExistingNumber = (number: string): boolean =>
  library?.parsePhoneNumberWithError(number).isValid() ?? true;

/** For each field that takes a number: it can be filled in meanwhile, and without the tables too. */
export const loadPhoneNumbers = (): void => {
  if (library) return;
  import('libphonenumber-js/max').then(
    (loaded) => {
      library = loaded;
    },
    () => {},
  );
};

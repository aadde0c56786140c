import { openLink } from '../../platform/services/linkOpener';

/** Only the number: what people type around it could be a command to the phone. */
const dialled = (number: string): string =>
  (number.trim().startsWith('+') ? '+' : '') + number.replace(/\D/g, '');

/** Opens the dialler with a number as people write it. */
export const callNumber = (number = ''): void => {
  const digits = dialled(number);
  if (!/\d/.test(digits)) return;
  openLink(`tel:${digits}`).catch(() => {
    // A device without a dialler; the number can be read.
  });
};

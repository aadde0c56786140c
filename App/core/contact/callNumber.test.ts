/*
 * Feeds numbers as people type them to the dialler and compares the links that would be opened.
 */
import { callNumber } from './callNumber';

const mockOpenLink = jest.fn(async (_address: string) => {});
jest.mock('../../platform/services/linkOpener', () => ({
  // Jest hoists this mock, so the arrow reads `mockOpenLink` only when called.
  openLink: (address: string) => mockOpenLink(address),
}));

test.each([
  ['98200 12345', ['tel:9820012345']],
  [' +91-98200+12345', ['tel:+919820012345']],
  ['*#06#', ['tel:06']],
  ['ask at the gate', []],
  [undefined, []],
])('%s is dialled as %j', (number, calls) => {
  mockOpenLink.mockClear();
  callNumber(number);
  expect(mockOpenLink.mock.calls.flat()).toEqual(calls);
});

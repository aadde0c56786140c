/*
 * Pins both kinds of slug and how `slugToText` reads them back, including what gets lost on the
 * way.
 */
import { slugToText, textToSlug, textToStateSlug } from './webSlugs';

// Only the first "&" becomes "and"; later ones are dropped.
test.each([
  ['  Jammu & Kashmir & Ladakh ', 'jammu-and-kashmir-ladakh'],
  ['A - B', 'a---b'],
  ['50% off: now', '50-off-now'],
  ['', null],
])('the state "%s" has the slug %s', (text, slug) => {
  expect(textToStateSlug(text)).toBe(slug);
});

// Inner capitals and letters like "ü" do not survive the way back.
test.each([
  ['Public Works Dept, Delhi', 'public-works-dept%2c-delhi', 'Public Works Dept, Delhi'],
  ["O'Brien & Sons", 'o%27brien-%26-sons', "O'brien & Sons"],
  ['100% Cotton %26', '100%25-cotton-%2526', '100% Cotton %26'],
  ['Müller Bau', 'mller-bau', 'Mller Bau'],
  [undefined, null, null],
])('"%s" has the slug %s, which is read as "%s"', (text, slug, read) => {
  expect(textToSlug(text)).toBe(slug);
  expect(slugToText(slug)).toBe(read);
});

// A "%" that starts no escape has to stay as text.
test.each([
  ['c%c3%b4te%20d%27ivoire', "Côte d'ivoire"],
  ['100%-cotton', '100% Cotton'],
])('the slug "%s" of another writer is read as "%s"', (slug, read) => {
  expect(slugToText(slug)).toBe(read);
});

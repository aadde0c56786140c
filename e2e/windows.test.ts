/*
 * Checks the layout in windows of unusual shape by measuring what is drawn. The first test sets
 * records side by side, scrolls on, and follows what is in sight through changes of width. The
 * second uses a window only 360 pixels high. A new layout takes time to appear, so measurements
 * that depend on it are repeated until they fit.
 */
import { openForPerson, type Person } from './support/openForPerson';
import { scrollUntil } from './support/scrollList';
import { settled } from './support/settled';
import { until } from './support/until';

let person: Person;
beforeEach(async () => {
  person = await openForPerson();
});
afterEach(() => person.close());

/**
 * A function, because each test has a new person and a locator belongs to its page.
 */
const records = () =>
  person.page.getByRole('listitem').filter({ has: person.page.getByText('Tender Amount') });

const placeOf = async (index: number) => {
  const place = await records().nth(index).boundingBox();
  // An element that isn't visible has no box.
  if (!place) throw new Error(`Record ${index} isn't drawn`);
  return place;
};

test('a wide window compares records side by side, page after page', async () => {
  const { page } = person;
  await page.setViewportSize({ width: 1280, height: 800 });
  await records().nth(1).waitFor();
  // The list is made anew for the window.
  await until(async () => (await placeOf(1)).y === (await placeOf(0)).y);
  const [first, second] = [await placeOf(0), await placeOf(1)];
  expect(second).toMatchObject({ y: first.y, width: first.width, height: first.height });
  // The second must begin beyond the first one's right edge: with x at 20 and a width of 600,
  // beyond 620.
  expect(second.x).toBeGreaterThan(first.x + first.width);

  let isFurther = false;
  page.on('request', (sent) => {
    // Once true it stays true, whatever is sent later.
    isFurther ||= Boolean(sent.postData()?.includes('"pageNumber":2'));
  });
  await scrollUntil(page, async () => isFurther);
  // A list keeps the place where it has rested for a moment.
  await settled(page);

  // What was read stays in sight when the window changes its shape, and changes it back.
  const inSight = async () => {
    const names = await records().evaluateAll((all) =>
      all.flatMap((record) => {
        const { top, bottom } = record.getBoundingClientRect();
        // Counts a record that reaches into the band from 200 to 400 pixels: one from 150 to 300
        // does, one that starts at 420 doesn't.
        return top < 400 && bottom > 200 ? [record.textContent ?? ''] : [];
      }),
    );
    return new Set(names);
  };
  const before = await inSight();
  expect(before.size).toBeGreaterThan(1);
  // Both widths are compared with what was in sight at first, so a drift on the way to 400 still
  // shows after the return to 1280.
  for (const width of [400, 1280]) {
    await page.setViewportSize({ width, height: 800 });
    // One common record is enough, as a narrow window has room for fewer. They are compared by
    // their text, which outlasts a new drawing of the list.
    await until(async () => [...(await inSight())].some((name) => before.has(name)));
  }
});

test('a low window leaves room for a whole record, and for every letter of an index', async () => {
  const { page, button } = person;
  await page.setViewportSize({ width: 800, height: 360 });
  await records().first().waitFor();
  await page.getByRole('tab', { name: 'Archived' }).waitFor();
  await until(async () => {
    const { y, height } = await placeOf(0);
    return y + height < 360;
  });

  await button('Menu').click();
  await page.getByRole('link', { name: 'By Cities' }).first().click();
  // Roles pass over what is hidden from screen readers, so the strip of letters is found by its
  // attribute and text.
  const letters = page
    .locator('main [aria-hidden=true]')
    .filter({ hasText: /^ABC/ })
    .locator('> *');
  await letters.first().waitFor();
  const [a, b] = [await letters.nth(0).boundingBox(), await letters.nth(1).boundingBox()];
  // Letters that start at 100 and 114 pass; at 100 and 108 they would be squeezed together.
  expect((b?.y ?? 0) - (a?.y ?? 0)).toBeGreaterThan(10);
});

/*
 * Watches the chat button through scrolling, a longer stay and the end of a long page. Since it
 * hides and returns on its own, its states are polled or waited for.
 */
import { openForPerson, type Person } from './support/openForPerson';
import { until } from './support/until';

let app: Person;
beforeEach(async () => {
  app = await openForPerson();
});
afterEach(() => app.close());

test('the chat button makes room while a page is scrolled, covers nothing of its end, and moves for who has stayed', async () => {
  const { page, button } = app;
  const chat = button('Chat with us');
  // Looks for an animation that repeats without end on the button or something inside it. Finite
  // ones, such as a fade, do not count.
  const isMoving = () =>
    chat.evaluate((element) =>
      document.getAnimations().some(({ effect }) => {
        const target = effect instanceof KeyframeEffect ? effect.target : null;
        const isPulse = effect?.getTiming().iterations === Number.POSITIVE_INFINITY;
        return isPulse && element.contains(target);
      }),
    );
  await chat.waitFor();
  expect(await isMoving()).toBe(false);
  await page.mouse.move(200, 500);
  // Scrolls on in small steps until the button is hidden, since it comes back when the scrolling
  // stops.
  await until(async () => {
    await page.mouse.wheel(0, 50);
    return chat.isHidden();
  });
  await chat.waitFor();

  await page.mouse.wheel(0, -20_000);
  // Puts the page three minutes ahead instead of waiting for them.
  await page.clock.setSystemTime(Date.now() + 180_000);
  await page.getByRole('tab', { name: 'Archived' }).click();
  await page.getByRole('listitem').first().waitFor();
  await chat.waitFor();
  await until(isMoving);

  await page.getByRole('listitem').getByRole('link').first().click();
  await page.getByRole('heading', { name: 'Tender Details' }).waitFor();
  const lastLine = page.getByText('Disclaimer:');
  await lastLine.waitFor();
  await until(async () => {
    // The page grows once more when its last boxes come.
    await page.mouse.wheel(0, 20_000);
    await chat.last().waitFor();
    const end = await lastLine.boundingBox();
    const bar = await chat.last().boundingBox();
    // The text's lower edge must not pass the button's top: 600 + 20 against 640 is enough. A
    // missing box counts as not yet, and the page is scrolled again.
    return Boolean(end && bar && end.y + end.height <= bar.y);
  });
});

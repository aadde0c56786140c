import { openForPerson, type Person } from './support/openForPerson';

let app: Person;
beforeEach(async () => {
  app = await openForPerson();
});
afterEach(() => app.close());

test('the chat button makes room while a page is scrolled, covers nothing of its end, and moves for who has stayed', async () => {
  const { page, button } = app;
  const chat = button('Chat with us');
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
  await page.mouse.wheel(0, 300);
  await chat.waitFor({ state: 'hidden' });
  await chat.waitFor();

  await page.mouse.wheel(0, -300);
  await page.clock.setSystemTime(Date.now() + 180_000);
  await page.getByRole('tab', { name: 'Archived' }).click();
  await page.getByRole('listitem').first().waitFor();
  await chat.waitFor();
  expect(await isMoving()).toBe(true);

  await page.getByRole('listitem').getByRole('link').first().click();
  await page.getByRole('heading', { name: 'Tender Details' }).waitFor();
  // The page grows once more when its last boxes come.
  const lastLine = page.getByText('Disclaimer:');
  await lastLine.waitFor();
  await page.mouse.wheel(0, 20_000);
  await page.waitForTimeout(1000);
  await page.mouse.wheel(0, 20_000);
  await chat.last().waitFor({ state: 'hidden' });
  await chat.last().waitFor();
  const end = await lastLine.boundingBox();
  const bar = await chat.last().boundingBox();
  expect((end?.y ?? 0) + (end?.height ?? 0)).toBeLessThanOrEqual(bar?.y ?? 0);
});

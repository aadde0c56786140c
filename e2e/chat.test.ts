import { openForPerson, type Person } from './support/openForPerson';

let app: Person;
beforeEach(async () => {
  app = await openForPerson();
});
afterEach(() => app.close());

test('the chat button makes room for what lies under it, and moves for who has stayed', async () => {
  const { page, button } = app;
  const chat = button('Chat with us');
  const isMoving = () =>
    chat.evaluate((element) =>
      document.getAnimations().some(({ effect }) => {
        const target = effect instanceof KeyframeEffect ? effect.target : null;
        const isPulse = effect?.getTiming().iterations === Number.POSITIVE_INFINITY;
        return isPulse && target?.contains(element);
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
  const isThereAtEnd = async () => {
    await page.mouse.wheel(0, 20_000);
    // Longer than a page rests before its bars come back.
    await page.waitForTimeout(3000);
    return chat.last().isVisible();
  };
  // The page grows once more when its last boxes come.
  expect((await isThereAtEnd()) && (await isThereAtEnd()) && (await isThereAtEnd())).toBe(false);
});

import type { Page } from 'playwright-core';
import type { Person } from './openForPerson';

/**
 * Starts the app signed in to the demo account, and reads the explanation of the filters. Left for
 * later, it may come just as a filter is pressed, and swallow that.
 */
export const restartExplained = async (person: Person): Promise<Page> => {
  // It comes only for an account that is known.
  const known = person.context.waitForEvent('response', (reply) =>
    reply.url().endsWith('/account/roledetail'),
  );
  const page = await person.restartSignedIn();
  await known;
  await page.getByRole('button', { name: /^Filters & Sort/ }).click();
  await person.button('Skip').click();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog', { name: 'Filters & Sort' }).waitFor({ state: 'detached' });
  return page;
};

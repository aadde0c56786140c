import type { Page } from 'playwright-core';
import { until } from './until';

/** Goes back so many screens. A second step before the first has led anywhere would be lost. */
export const goBack = async (page: Page, steps = 1): Promise<void> => {
  const screens = page.locator('[data-testid][tabindex="-1"]');
  for (let step = 0; step < steps; step++) {
    const open = await screens.count();
    await page.goBack();
    await until(async () => (await screens.count()) < open);
  }
};

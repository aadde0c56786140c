import type { Page } from 'playwright-core';
import { until } from './until';

/**
 * Goes back so many screens. A second step before the first has led anywhere would be lost, and so
 * would the browser's own step while a sheet is leaving: there the screen's arrow has to be pressed.
 */
export const goBack = async (
  page: Page,
  steps = 1,
  press: () => Promise<unknown> = () => page.goBack(),
): Promise<void> => {
  const screens = page.locator('[data-testid][tabindex="-1"]');
  for (let step = 0; step < steps; step++) {
    const open = await screens.count();
    await press();
    await until(async () => (await screens.count()) < open);
  }
};

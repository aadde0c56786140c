import type { Locator } from 'playwright-core';

/**
 * Waits until a control has the focus and the keyboard may be used: a field selects its text a
 * moment after it takes the focus, and what was typed before would go with it.
 */
export const untilFocused = async (control: Locator): Promise<void> => {
  await control.and(control.page().locator(':focus')).waitFor();
  await control.page().evaluate(() => new Promise((resolve) => setTimeout(resolve)));
};

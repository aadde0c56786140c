import type { Page } from 'playwright-core';

/**
 * Holds back what the app sends to a path, until the step that this gives lets it through: however
 * busy the machine is, no answer comes before its time.
 */
export const holdBack = async (
  page: Page,
  method: 'GET' | 'POST' | 'DELETE',
  path: string,
): Promise<() => void> => {
  let letThrough = () => {};
  const released = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(
    (url) => url.href.includes(path),
    async (route) => {
      if (route.request().method() === method) await released;
      await route.fallback();
    },
  );
  return letThrough;
};

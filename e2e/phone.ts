import type { Page } from 'playwright-core';

const show = (page: Page, visibility: 'visible' | 'hidden') =>
  page.evaluate((state) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/** Goes to another app and comes back after so many seconds, without waiting for them. */
export const leaveFor = async (page: Page, seconds: number) => {
  await show(page, 'hidden');
  await page.clock.fastForward(seconds * 1000);
  await show(page, 'visible');
};

/** Lets so many seconds pass on the page's clock. */
export const letPass = (page: Page, seconds: number) => page.clock.fastForward(seconds * 1000);

export const goOffline = (page: Page) => page.context().setOffline(true);
export const goOnline = (page: Page) => page.context().setOffline(false);

/** The address part that opens the app with a link, with what the referral-link service adds to it. */
export const withLink = (path: string, data: Record<string, string> = {}) =>
  `#${new URLSearchParams({ '+non_branch_link': `velorinvest://velornative${path}`, ...data })}`;

/** Taps a link of the app's own scheme elsewhere while the app runs. */
export const followLink = (page: Page, path: string, data?: Record<string, string>) =>
  page.evaluate(
    (hash) => {
      location.hash = hash;
    },
    withLink(path, data),
  );

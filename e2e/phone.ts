import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';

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

/** Goes to another app until all of it has happened to the service's world. */
export const leaveWhile = async (page: Page, { world }: Pick<RunningService, 'world'>, happen: () => unknown) => {
  await show(page, 'hidden');
  const left = world.now;
  await happen();
  await page.clock.fastForward(Math.max(60_000, world.now - left));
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

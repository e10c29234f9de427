import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';

const show = (page: Page, visibility: 'visible' | 'hidden') =>
  page.evaluate((state) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/** Puts the app in the background for that many seconds of the page's clock, without waiting. */
export const leaveFor = async (page: Page, seconds: number) => {
  await show(page, 'hidden');
  await page.clock.fastForward(seconds * 1000);
  await show(page, 'visible');
};

/** Puts the app in the background while the service's world changes. */
export const leaveWhile = async (page: Page, { world }: Pick<RunningService, 'world'>, happen: () => unknown) => {
  await show(page, 'hidden');
  const left = world.now;
  await happen();
  await page.clock.fastForward(Math.max(60_000, world.now - left));
  await show(page, 'visible');
};

/** Moves the page's clock forward. */
export const letPass = (page: Page, seconds: number) => page.clock.fastForward(seconds * 1000);

/** Stops the page's clock. It can't be set back, so the margin covers the delays of a busy machine. */
export const pauseClock = async (page: Page) => page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));

export const goOffline = (page: Page) => page.context().setOffline(true);
export const goOnline = (page: Page) => page.context().setOffline(false);

/** URL hash that opens the app with a link, and with data of the referral-link service. */
export const withLink = (path: string, data: Record<string, string> = {}) =>
  `#${new URLSearchParams({ '+non_branch_link': `velorinvest://velornative${path}`, ...data })}`;

/** Opens a link of the app's own scheme while the app runs. */
export const followLink = (page: Page, path: string, data?: Record<string, string>) =>
  page.evaluate(
    (hash) => {
      location.hash = hash;
    },
    withLink(path, data),
  );

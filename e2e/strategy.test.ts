import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';
import { withLink } from './phone';

/** Whether a security stands in the middle of the screen. */
const isRowInView = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('*')].some((element) => {
      const { top } = element.getBoundingClientRect();
      return !element.children.length && /^F\d+$/.test(element.textContent) && top > 200 && top < 500;
    }),
  );

/** The page's clock is the test's own, so the test looks again by itself. */
const comesIntoView = async (page: Page) => {
  for (let tries = 0; tries < 50; tries++) {
    if (await isRowInView(page)) return true;
    await page.waitForTimeout(200);
  }
  return false;
};

test(
  'a list of 500 holdings shows its rows wherever it is scrolled to',
  inApp(
    async (page) => {
      await page.getByRole('tab', { name: 'Holdings' }).click();
      await page.getByText('All holdings (501)').waitFor();
      await uncovered(page);
      await page.mouse.move(200, 500);
      for (const distance of [12_000, 9000, -15_000]) {
        await page.mouse.wheel(0, distance);
        expect(await comesIntoView(page)).toBe(true);
      }
    },
    { signedInAs: 'ben@example.com', path: withLink('/strategy/farwater') },
  ),
);

import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';
import { withLink } from './phone';

/** Whether a security's row is in the middle of the screen. */
const isRowInView = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('*')].some((element) => {
      const { top } = element.getBoundingClientRect();
      return !element.children.length && /^F\d+$/.test(element.textContent) && top > 200 && top < 500;
    }),
  );

/** Scrolls the longest list. Fails while the list is still being laid out. */
const scrollTo = (page: Page, place: number) =>
  page.evaluate((top) => {
    const hidden = (element: Element) => element.scrollHeight - element.clientHeight;
    const list = [...document.querySelectorAll('*')].sort((one, other) => hidden(other) - hidden(one)).at(0);
    if (Math.abs(list!.scrollTop - top) < 1) return true;
    list!.scrollTop = top;
    return false;
  }, place);

/** Polls by itself, because the page's clock is controlled by the test. */
const showsRowsAt = async (page: Page, place: number) => {
  for (let tries = 0; tries < 50; tries++) {
    if ((await scrollTo(page, place)) && (await isRowInView(page))) return true;
    await page.waitForTimeout(200);
  }
  return false;
};

test(
  'a list of 500 holdings shows its rows at every scroll position',
  inApp(
    async (page) => {
      await page.getByRole('tab', { name: 'Holdings' }).click();
      await page.getByText('All holdings (503)').waitFor();
      await uncovered(page);
      for (const place of [12_000, 21_000, 6000]) expect(await showsRowsAt(page, place)).toBe(true);
    },
    { signedInAs: 'ben@example.com', path: withLink('/strategy/farwater') },
  ),
);

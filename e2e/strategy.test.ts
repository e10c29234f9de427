import type { Page } from 'playwright-core';

import { inApp } from './browser';
import { withLink } from './phone';

/** Waits until a security stands in the middle of the screen. */
const rowInView = (page: Page) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll('*')].some((element) => {
      const { top } = element.getBoundingClientRect();
      return !element.children.length && /^F\d+$/.test(element.textContent) && top > 200 && top < 600;
    }),
  );

test(
  'a list of 500 holdings shows its rows wherever it is scrolled to, also after the phone is turned',
  inApp(
    async (page) => {
      await page.getByRole('tab', { name: 'Holdings' }).click();
      await page.getByText('All holdings (501)').waitFor();
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, 12_000);
      await rowInView(page);
      await page.setViewportSize({ width: 844, height: 600 });
      await page.mouse.wheel(0, 3000);
      await rowInView(page);
    },
    { signedInAs: 'ben@example.com', path: withLink('/strategy/farwater') },
  ),
);

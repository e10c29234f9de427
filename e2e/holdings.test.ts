import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';
import { followLink } from './phone';

/** Excludes covered pages and unselected tabs, which can show the same holdings. */
const inFront = (page: Page) => page.locator(':not([inert] *)');

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(inFront(page)).last().click();

test(
  'the page of a holding leaves the deposit beneath it unchanged',
  inApp(
    async (page) => {
      await uncovered(page);
      await followLink(page, '/invest');
      await press(page, /^Choose my own/);
      await press(page, /^Private Reserve Checking/);
      await press(page, /^Uplands/);
      await page.getByRole('button', { name: 'Save' }).waitFor();
      await page.keyboard.type('5000');
      await press(page, 'Save');
      await page.getByText('Total: $5,000.00').waitFor();

      await press(page, 'About Steadyline');
      await page.getByRole('tab', { name: 'Holdings' }).click();
      await page.getByText(/^All holdings/).waitFor();
      await press(page, /^Broad Bond Fund/);
      await page.getByText('About Broad Bond Fund').waitFor();
      await press(page, /^City Notes Fund/);
      await page.getByText('About City Notes Fund').waitFor();
      await press(page, 'Back');
      await page.getByText('About Broad Bond Fund').waitFor();
      await press(page, 'Back');
      await page.getByRole('tab', { name: 'Holdings' }).waitFor();
      await press(page, 'Back');
      await page.getByRole('tab', { name: 'Holdings' }).waitFor({ state: 'detached' });
      expect(await page.getByText('Total: $5,000.00').and(inFront(page)).count()).toBe(1);
    },
    { signedInAs: 'max@example.com' },
  ),
);

/** Scrolls the list in steps. Records rows that are missing or moved by a different distance. */
const scrollThrough = (page: Page, steps: number) =>
  page
    .getByRole('button', { name: /^BND/ })
    .last()
    .evaluate((row, count) => {
      const step = 90;
      let list = row.parentElement!;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
      const rows = () =>
        [...list.querySelectorAll<HTMLElement>('[role=button]')].filter((one) => one.offsetHeight > 60);
      const topOf = (one: HTMLElement) => one.getBoundingClientRect().top;
      const found = { jumps: 0, gaps: 0, mounted: 0 };
      return new Promise<typeof found>((finish) => {
        const scroll = (left: number) => {
          if (!left) return finish(found);
          const before = new Map(rows().map((one) => [one, topOf(one)]));
          list.scrollTop += step;
          requestAnimationFrame(() => {
            const after = rows();
            const seen = after.filter((one) => topOf(one) > 250 && topOf(one) < 700);
            if (seen.length < 6) found.gaps++;
            if (seen.some((one) => before.has(one) && Math.abs(before.get(one)! - topOf(one) - step) > 1))
              found.jumps++;
            found.mounted = Math.max(found.mounted, after.length);
            scroll(left - 1);
          });
        };
        scroll(count);
      });
    }, steps);

test(
  'all holdings scroll without jumps, with few rows mounted',
  inApp(
    async (page) => {
      await uncovered(page);
      await press(page, 'View All Holdings');
      await press(page, 'Your Holdings, filter');
      for (const name of ['Show All Velor Holdings', 'Group By Strategy'])
        await page.getByRole('switch', { name }).click();
      await press(page, 'Close');
      await page.getByText('Explore Holdings').waitFor({ state: 'detached' });
      await page.getByText('F108').waitFor();
      const { jumps, gaps, mounted } = await scrollThrough(page, 80);
      expect([jumps, gaps]).toEqual([0, 0]);
      expect(mounted).toBeLessThanOrEqual(60);
      await page
        .getByText(/^F19\d$/)
        .first()
        .waitFor();
    },
    { signedInAs: 'max@example.com' },
  ),
);

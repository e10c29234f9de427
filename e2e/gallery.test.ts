import type { Page } from 'playwright-core';

import { inApp } from './browser';

test.each(['mode=light', 'mode=dark&look=fendo'])('every widget draws without an error: %s', (look) => {
  const errors: string[] = [];
  const listen = (_service: unknown, page: Page) => {
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  };
  return inApp(
    async (page) => {
      await page.waitForLoadState('networkidle');
      await page.getByText('$12,345.67').first().waitFor();
      expect(errors).toEqual([]);
    },
    { path: `gallery/all?${look}`, prepare: listen },
  )();
});

test(
  'an alert can be answered with the keyboard alone',
  inApp(
    async (page) => {
      const alert = page.getByRole('alertdialog', { name: 'Cancel this deposit?' });
      await alert.waitFor();
      // The alert gets the focus once it is open.
      while (!(await alert.evaluate((element) => element.contains(document.activeElement)))) {
        await page.keyboard.press('Tab');
      }
      await page.keyboard.press('Enter');
      await alert.waitFor({ state: 'detached' });
      expect(await alert.count()).toBe(0);
    },
    { path: 'gallery/alerts' },
  ),
);

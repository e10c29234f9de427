import type { Page } from 'playwright-core';

import { inApp } from './browser';

const openWidget = (page: Page, path: string) => page.goto(new URL(`/gallery/${path}`, page.url()).href);

describe.each(['vdl', 'fendo'])('in the %s look', (look) => {
  test(
    'a form is filled in with the keyboard alone',
    inApp(async (page) => {
      await openWidget(page, `inputs?only=Form&look=${look}`);
      await page.getByLabel('Full name').and(page.locator(':focus')).waitFor();
      await page.keyboard.type('Ada Byron');
      await page.keyboard.press('Enter');
      await page.getByLabel('Birthday').and(page.locator(':focus')).waitFor();
      await page.keyboard.type('12/10/1990');
      await page.keyboard.press('Enter');
      await page.getByText('Sent', { exact: true }).waitFor();
      expect(await page.getByLabel('Full name').inputValue()).toBe('Ada Byron');
      expect(await page.getByLabel('Birthday').inputValue()).toBe('12/10/1990');
    }),
  );
});

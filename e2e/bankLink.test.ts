import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';
import { followLink } from './phone';

const linkWindow = (page: Page) => page.frameLocator('iframe[title="Bank linking"]');

const linkDemoBank = async (page: Page) => {
  const window = linkWindow(page);
  await window.getByRole('button', { name: 'Demo Bank', exact: true }).click();
  await window.getByLabel('Demo Checking').check();
  await window.getByRole('button', { name: 'Link', exact: true }).click();
};

test(
  'a bank is linked in an overlay that ignores messages from other sites',
  inApp(
    async (page, service) => {
      await uncovered(page);
      await followLink(page, '/transfers');
      await page.getByRole('button', { name: 'Add Bank' }).click();
      const link = page.getByRole('button', { name: 'Link Bank' });
      await link.click();
      const window = linkWindow(page);
      await window.getByRole('button', { name: 'Demo Bank', exact: true }).waitFor();
      await page.evaluate(() => postMessage({ type: 'exit', data: {} }, '*'));
      await window.getByRole('button', { name: 'Demo Bank', exact: true }).click();
      await window.getByRole('button', { name: 'Close' }).click();

      await link.click();
      await linkDemoBank(page);
      await page.getByRole('button', { name: /^Demo Checking/ }).waitFor();
      expect(await page.locator('iframe').count()).toBe(0);
      expect(service.world.banks.filter(({ accountId }) => accountId === 'B1-nobank')).toHaveLength(1);
    },
    { signedInAs: 'ben+nobank@example.com' },
  ),
);

test(
  'a deposit continues with the bank linked on the way, and the back button skips the link window',
  inApp(
    async (page) => {
      await uncovered(page);
      await followLink(page, '/invest');
      await page.getByRole('button', { name: /^Choose my own/ }).click();
      await page.getByRole('button', { name: 'Add Bank Account' }).click();
      await page.getByRole('button', { name: 'Link Bank' }).click();
      await linkDemoBank(page);
      await page.getByText('Your Investment').waitFor();
      await page.getByRole('button', { name: 'Back' }).click();
      const linked = page.getByRole('button', { name: /^Demo Checking/ });
      await linked.waitFor();
      expect(await linked.count()).toBe(1);
    },
    { signedInAs: 'ben+nobank@example.com' },
  ),
);

test(
  'a bank linked from the amount page becomes the selected one',
  inApp(
    async (page) => {
      await uncovered(page);
      await page.getByRole('tab', { name: 'Transfer' }).click();
      await page.getByRole('button', { name: /^Invest/ }).click();
      await page.getByRole('button', { name: /^Roth IRA/ }).click();
      await page.getByRole('button', { name: /^Regular Contribution/ }).click();
      await page.getByRole('button', { name: /recommend/i }).click();
      await page.getByRole('button', { name: /^From/ }).click();
      await page.getByText('Add Bank').click();
      await linkDemoBank(page);
      const chosen = page.getByRole('radio', { name: /^Demo Checking/, checked: true });
      await chosen.waitFor();
      expect(await chosen.count()).toBe(1);
    },
    {
      signedInAs: 'ada@example.com',
      prepare: ({ world }) => {
        world.banks = world.banks.filter(({ accountId }) => accountId !== 'A2');
      },
    },
  ),
);

import { inApp, uncovered } from './browser';
import { followLink } from './phone';

test(
  'a bank is linked in a window over the app, which listens to nobody else',
  inApp(
    async (page, service) => {
      await uncovered(page);
      await followLink(page, '/transfers');
      await page.getByRole('button', { name: 'Add Bank' }).click();
      const link = page.getByRole('button', { name: 'Link Bank' });
      await link.click();
      const window = page.frameLocator('iframe[title="Bank linking"]');
      await window.getByRole('button', { name: 'Demo Bank', exact: true }).waitFor();
      await page.evaluate(() => postMessage({ type: 'exit', data: {} }, '*'));
      await window.getByRole('button', { name: 'Demo Bank', exact: true }).click();
      await window.getByRole('button', { name: 'Close' }).click();

      await link.click();
      await window.getByRole('button', { name: 'Demo Bank', exact: true }).click();
      await window.getByLabel('Demo Checking').check();
      await window.getByRole('button', { name: 'Link', exact: true }).click();
      await page.getByRole('button', { name: /^Demo Checking/ }).waitFor();
      expect(await page.locator('iframe').count()).toBe(0);
      expect(service.world.banks.filter(({ accountId }) => accountId === 'B1-nobank')).toHaveLength(1);
    },
    { signedInAs: 'ben+nobank@example.com' },
  ),
);

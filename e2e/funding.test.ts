import { inApp, uncovered } from './browser';
import { followLink } from './phone';

test(
  'a link that starts another deposit leaves the one that was begun',
  inApp(
    async (page) => {
      await uncovered(page);
      await page.getByRole('tab', { name: 'Transfer' }).click();
      await page.getByRole('button', { name: /^Deposit/ }).click();
      await page.getByText('Deposit Amount').waitFor();
      await followLink(page, '/invest');
      await page.getByText('How would you like to start?').waitFor();
      await page.getByRole('button', { name: 'Back' }).click();
      await page.getByText('Transfer Funds').waitFor();
      expect(await page.getByRole('button', { name: 'Continue' }).count()).toBe(0);
    },
    { signedInAs: 'ben@example.com' },
  ),
);

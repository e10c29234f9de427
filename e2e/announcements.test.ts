import { inApp, uncovered } from './browser';
import { followLink } from './phone';

test(
  'announcement links keep a started deposit: sheets wait for the home page, pages return to it',
  inApp(
    async (page, service) => {
      await uncovered(page);
      await page.getByRole('button', { name: 'Maybe Later' }).click();
      await page.getByRole('button', { name: 'Not now' }).click();
      await page.getByRole('tab', { name: 'Transfer' }).click();
      await page.getByRole('button', { name: /^Deposit/ }).click();
      await page
        .getByRole('button', { name: /^Individual/ })
        .last()
        .click();
      await page.getByText('Deposit Amount').waitFor();
      await page.keyboard.type('250');
      for (const name of ['cash', 'ark', 'treasury_gtm']) {
        await followLink(page, `/announcement/${name}`);
        await page.getByRole('button', { name: 'Close' }).first().click();
      }
      await followLink(page, '/rollover/completed', { userRolloverId: 'roll-otis' });
      await page.getByRole('button', { name: 'Continue' }).click();
      await page.getByRole('button', { name: 'Confirm' }).click();
      await page.getByRole('button', { name: 'Explore Velor' }).click();

      const sheet = page.getByRole('dialog', { name: 'Your funds are now ready to invest!' });
      await sheet.getByText('$48,260').waitFor();
      const deposits = service.world.movements.filter(({ kind, amount }) => kind === 'deposit' && amount === 250);
      expect(deposits.map(({ accountId }) => accountId)).toEqual(['T1']);

      await sheet.getByRole('button', { name: 'View Recommended Allocation' }).click();
      await page.getByText('Your recommended allocation').waitFor();
      await page.getByText('$48,260.61').last().waitFor();
      await sheet.waitFor({ state: 'detached' });
    },
    { signedInAs: 'otis@example.com' },
  ),
);

test(
  'a modal announcement comes first, blocks the page beneath, and never returns once closed',
  inApp(
    async (page) => {
      const heading = page.getByRole('heading', { name: /^Earn up to 3.8% APY/ });
      const home = page.getByRole('tab', { name: 'Home', includeHidden: true });
      await heading.waitFor();
      await uncovered(page);
      expect(await home.evaluate((tab) => tab.closest('[inert]') !== null)).toBe(true);
      await page.getByRole('button', { name: 'Close' }).first().click();
      await heading.waitFor({ state: 'detached' });
      expect(await home.evaluate((tab) => tab.closest('[inert]'))).toBeNull();
      await page.reload();
      await page.getByText('You were paid').waitFor();
      expect(await heading.count()).toBe(0);
    },
    { signedInAs: 'otis+links@example.com' },
  ),
);

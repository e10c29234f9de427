import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** Starts a deposit, up to the fee page or the confirmation. */
const invest = async (page: Page, account: string, amount: string) => {
  await page.getByRole('tab', { name: 'Transfer' }).click();
  await press(page, /^Invest/);
  await press(page, new RegExp(`^${account}`));
  if (account === 'Roth IRA') await press(page, /^Regular Contribution/);
  await press(page, /^Choose my own/);
  await page.getByText('Your Investment').waitFor();
  await page.getByText('Corestone', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Save' }).waitFor();
  await page.keyboard.type(amount);
  await press(page, 'Save');
  await press(page, 'Continue (1)');
};

test(
  'a deposit shows the fees of its account once, and survives a look at other pages',
  inApp(
    async (page) => {
      await uncovered(page);
      await invest(page, 'Roth IRA', '2000');
      await page.getByText('Your Roth IRA’s yearly fee').waitFor();
      await page.getByText('$12.00 a year').waitFor();
      await page.getByText('See what is new about our fees').click();
      await page.getByRole('button', { name: 'View Portfolio Fee Summary' }).waitFor();
      expect(await page.getByRole('button', { name: 'Make a Deposit' }).count()).toBe(0);
      await press(page, 'Close');
      await press(page, 'Continue');

      await page.getByText('$3.00', { exact: true }).click();
      await page.getByText('0.60%', { exact: true }).last().waitFor();
      await press(page, 'View Fee Summary');
      await press(page, /^View Upcoming Updates/);
      await page.getByText('What your Individual account costs at its present value.').waitFor();
      expect(await page.getByRole('button', { name: 'Make a Deposit' }).count()).toBe(0);
      await press(page, 'Close');
      await page.getByText('What this investment into your Roth IRA costs.').waitFor();
      await press(page, 'Close');
      await press(page, 'Confirm');
      await press(page, 'Explore Velor');

      await invest(page, 'Roth IRA', '1000');
      await page.getByRole('button', { name: 'Confirm' }).waitFor();
      expect(await page.getByText('Your Roth IRA’s yearly fee').count()).toBe(0);
    },
    { signedInAs: 'faye@example.com' },
  ),
);

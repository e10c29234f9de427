import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';
import { inApp } from './browser';
import { button, heading, unlock } from './elements';
import { leaveFor, letPass } from './phone';

const choose = async (page: Page, account: string) => {
  await button(page, 'Close Account').last().click();
  await page.getByRole('button', { name: account }).click();
};

const POST = 'POST /account/:accountId/liquidate/:bankId';

const ledger = ({ world, controls }: RunningService) => ({
  closed: world.accounts.filter(({ userId, closed }) => userId === 'lena' && closed).map(({ accountId }) => accountId),
  leaving: world.movements
    .filter(({ accountId, status }) => accountId.startsWith('L') && status === 'Pending')
    .map(({ accountId, from, to }) => [accountId, from, to]),
  requests: controls.callsOf(POST).length,
});

test(
  'an account with money is closed once despite a lock and a lost response; an empty one closes at once',
  inApp(
    async (page, service) => {
      await unlock(page);
      await page.getByRole('tab', { name: 'Account' }).click();
      await page.getByText('Account Details, Open/Close Account, App Preferences').click();
      await choose(page, 'Roth IRA');
      await heading(page, 'Early withdrawal penalties').waitFor();
      await button(page, 'Continue').last().click();
      await heading(page, 'Close your Roth IRA').waitFor();
      await button(page, 'Continue').last().click();
      await button(page, 'I Agree').click();
      await page.getByText('Premature Distribution').click();
      await page.getByText('Harbor Checking').dblclick();
      await heading(page, 'Confirm Account Closure').waitFor();
      expect(ledger(service)).toEqual({ closed: [], leaving: [], requests: 0 });

      service.controls.setFault(POST, { hold: true, carriedOut: true });
      await button(page, 'Continue').last().dblclick();
      await leaveFor(page, 16);
      await unlock(page);
      // The response never comes. After the timeout the app finds the account closed.
      await letPass(page, 61);
      await heading(page, 'Account Closure Initiated').waitFor();
      // A closed account doesn't tell which bank gets its money.
      await page.getByText(/^Your request to close your account has been submitted\.$/).waitFor();
      const sale = [['L2', 'steadyline', 'bank-L2']];
      expect(ledger(service)).toEqual({ closed: ['L2'], leaving: sale, requests: 1 });
      service.controls.release();

      await button(page, 'Done').click();
      await choose(page, 'Trad. IRA');
      await button(page, 'Continue').last().click();
      await heading(page, 'Close your Traditional IRA').waitFor();
      await button(page, 'Close Account').last().click();
      await heading(page, 'Account Closure Initiated').waitFor();
      expect(ledger(service)).toEqual({ closed: ['L2', 'L3'], leaving: sale, requests: 2 });
    },
    { signedInAs: 'lena@example.com' },
  ),
);

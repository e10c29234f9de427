import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';
import { inApp, PIN, uncovered } from './browser';
import { button, heading, unlock } from './elements';
import { followLink, leaveFor } from './phone';

const enterCode = async (page: Page) => {
  await page.getByRole('textbox', { name: 'Verification code' }).fill('246810');
  await button(page, 'Continue').click();
};

const withdrawals = ({ world }: RunningService, accountId: string) =>
  world.movements
    .filter(
      (movement) => movement.accountId === accountId && movement.kind === 'withdrawal' && movement.status === 'Pending',
    )
    .map(({ from, to, amount }) => [from, to, amount]);

test(
  'a withdrawal code can be looked up in another app, and leads to one withdrawal with its receipt',
  inApp(
    async (page, service) => {
      await unlock(page);
      await followLink(page, '/strategy/corestone');
      await button(page, 'Withdraw').click();
      await page.getByText('I need the money').click();
      for (const key of '250') await button(page, key).click();
      await leaveFor(page, 16);
      await unlock(page);
      await page.getByText('$250').waitFor();
      await button(page, 'Continue').click();
      await page.getByText('Everyday Checking').click();
      await page.getByText('$250.00').waitFor();
      await button(page, 'Confirm').dblclick();
      await heading(page, 'Enter verification code').waitFor();
      await leaveFor(page, 16);
      await unlock(page);
      service.controls.setFault('withdraw', { hold: true });
      await enterCode(page);
      await leaveFor(page, 16);
      await heading(page, 'Enter PIN').waitFor();
      const answer = page.waitForResponse(/graphql/);
      service.controls.release();
      await answer;
      // The PIN field keeps the focus, whatever finishes behind the lock.
      await page.keyboard.type(PIN);
      await page.getByText('$250 withdrawal').waitFor();
      expect(withdrawals(service, 'A1')).toEqual([['corestone', 'bank-A1', 250]]);
      // The receipt closes the flow, so that it can't be sent again.
      await button(page, 'Explore Velor').click();
      await button(page, 'Withdraw').waitFor();
      expect(await button(page, 'Confirm').count()).toBe(0);
    },
    { signedInAs: 'ada@example.com', hasPin: true },
  ),
);

test(
  'the older withdrawal flow also ends on its receipt',
  inApp(
    async (page, service) => {
      await uncovered(page);
      await followLink(page, '/strategy/corestone');
      await button(page, 'Withdraw').click();
      await page.getByRole('button', { name: /^Everyday Checking/ }).click();
      await page.getByRole('textbox', { name: 'Withdrawal amount' }).fill('25550');
      await button(page, 'Next').click();
      await button(page, 'Sell to minimum').click();
      await page.getByText('Approx. $25,498.73').waitFor();
      await button(page, 'Submit').dblclick();
      await enterCode(page);
      await page.getByText('$25,498.73 withdrawal', { exact: true }).waitFor();
      expect(withdrawals(service, 'A1')).toEqual([['corestone', 'bank-A1', 25_498.73]]);
    },
    { signedInAs: 'ada@example.com', flags: { 'money-movements-withdrawals': false } },
  ),
);

import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';
import { heading, unlock } from './elements';
import { followLink, leaveFor } from './phone';

const presses = (page: Page) => (name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

const typeAccount = async (page: Page) => {
  const press = presses(page);
  await followLink(page, '/rollover/initiate');
  await press('Traditional IRA');
  await heading(page, /^The funds from this/).waitFor();
  await press('Continue');
  await press('Find Your Provider');
  await page.getByText('Copperline').last().click();
  await page.getByLabel('Account number').fill('AB12-CD34');
  await page.getByLabel('Name on the account').fill('Ivy Marsh');
};

test(
  'a rollover keeps typed text through a lock, starts once despite a lost response, and is invested',
  inApp(
    async (page, service) => {
      const press = presses(page);
      await unlock(page);
      await typeAccount(page);
      await leaveFor(page, 25);
      await unlock(page);
      expect(await page.getByLabel('Account number').inputValue()).toBe('AB12-CD34');
      await press('Continue');
      await heading(page, 'Is this right?').waitFor();

      service.controls.setFault('RetirementRollover', { carriedOut: true, html: 502 });
      await press('Start Transfer');
      await page.getByText('Error loading page').waitFor();
      service.controls.release('RetirementRollover');
      await press('Back');
      await press('Continue');
      await press('See Your Transfer');
      const own = service.world.rollovers.filter(({ accountId }) => accountId === 'I3');
      expect(own).toHaveLength(1);

      service.passDays(4);
      await leaveFor(page, 1);
      await press('Invest');
      await heading(page, /recommended allocation is up to date/).waitFor();
    },
    { signedInAs: 'ivy@example.com', hasPin: true },
  ),
);

test(
  'a started rollover is announced even if another page is open by then',
  inApp(
    async (page, service) => {
      await uncovered(page);
      await typeAccount(page);
      await presses(page)('Continue');
      await heading(page, 'Is this right?').waitFor();
      service.controls.setFault('RetirementRollover', { hold: true, times: 1 });
      await presses(page)('Start Transfer');
      await heading(page, 'Is this right?').waitFor({ state: 'detached' });
      await followLink(page, '/transfers');
      await page.getByText('Linked Banks').waitFor();
      service.controls.release('RetirementRollover');
      await page.getByRole('alertdialog').filter({ hasText: 'Your rollover is on its way' }).waitFor();
      expect(service.world.rollovers.filter(({ accountId }) => accountId === 'I3')).toHaveLength(1);
    },
    { signedInAs: 'ivy@example.com' },
  ),
);

test(
  'a rollover shows as canceled although the response was lost',
  inApp(
    async (page, service) => {
      const CANCEL = 'DELETE /rollover/cancel-acats/:controlNumber';
      const press = presses(page);
      await page.getByText('Roth IRA', { exact: true }).first().click();
      await page.getByText(/from Granite Retirement$/).click();
      service.controls.setFault(CANCEL, { carriedOut: true, html: 502 });
      await press('Cancel Transfer');
      await page.getByRole('button', { name: 'Yes, cancel it' }).dblclick();
      await press('OK');
      await heading(page, /rollover was canceled$/).waitFor();
      expect(service.controls.callsOf(CANCEL)).toHaveLength(1);
    },
    { signedInAs: 'tom@example.com' },
  ),
);

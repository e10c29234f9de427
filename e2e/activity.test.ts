import type { Page } from 'playwright-core';

import { inApp } from './browser';
import { atHome, button, heading, unlock } from './elements';
import { leaveFor } from './phone';

const asAda = { signedInAs: 'ada@example.com' };

const openReceipt = async (page: Page) => {
  await page.getByRole('button', { name: /^Activity/ }).click();
  await page.getByRole('button', { name: /^\$500 on its way/ }).click();
  await heading(page, '$500 deposit').waitFor();
};

test(
  'a deposit that arrived in the meantime is completed on its receipt, in the list and on the home page',
  inApp(async (page, service) => {
    await atHome(page);
    const onItsWay = page.getByRole('img', { name: 'Money on its way' });
    await onItsWay.nth(1).waitFor();
    await openReceipt(page);
    await button(page, 'Cancel transaction').waitFor();
    service.passDays(1);
    await leaveFor(page, 5);
    await page.getByText('Completed', { exact: true }).waitFor();
    expect(await button(page, 'Cancel transaction').count()).toBe(0);
    await button(page, 'Back').click();
    await page.getByRole('button', { name: /^\$500 deposited/ }).waitFor();
    await button(page, 'Back').click();
    await onItsWay.nth(1).waitFor({ state: 'detached' });
  }, asAda),
);

test(
  'a cancellation answered behind the lock shows as done after the unlock',
  inApp(
    async (page, { controls, world }) => {
      await unlock(page);
      await atHome(page);
      await openReceipt(page);
      const cancel = 'DELETE /cash/cancel/:movementId';
      controls.setFault(cancel, { hold: true });
      await button(page, 'Cancel transaction').click();
      await button(page, 'Yes, cancel it').click();
      while (!controls.callsOf(cancel).length) await page.waitForTimeout(20);
      await leaveFor(page, 16);
      await heading(page, 'Enter PIN').waitFor();
      controls.release(cancel);
      await unlock(page);
      await page.getByText('Canceled', { exact: true }).first().waitFor();
      expect(await button(page, 'Cancel transaction').count()).toBe(0);
      expect(world.movements.find(({ id }) => id === 'A1-pending')?.status).toBe('Canceled');
      expect(controls.callsOf(cancel)).toHaveLength(1);
    },
    { ...asAda, hasPin: true },
  ),
);

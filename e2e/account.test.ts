import type { Page } from 'playwright-core';

import { inApp, uncovered } from './browser';
import { letPass } from './phone';

const asAda = { signedInAs: 'ada@example.com' };

const row = (page: Page, account: string) => page.getByRole('button', { name: new RegExp(`^${account}`) });
const title = (page: Page, account: string) => page.getByText(account, { exact: true }).last();

test(
  'an account opens at once with the home page’s data, and only its performance loads',
  inApp(async (page, service) => {
    await page.getByText(/% Year to Date$/).waitFor();
    await uncovered(page);
    const [, balance, change] = (await row(page, 'Individual').innerText()).split('\n');
    const isAsked = () => service.controls.callsOf('BlendedHomeAccountViewCore').length > 0;
    service.controls.setFault('BlendedHomeAccountViewPerformance', { hold: true });

    await row(page, 'Individual').click();
    await page.getByRole('heading', { name: balance, exact: true }).waitFor();
    await title(page, 'Individual').waitFor();
    await row(page, 'Corestone').waitFor();
    const shown = page.getByText(`${change} Year to Date`, { exact: true });
    expect(await shown.count()).toBe(0);
    expect(isAsked()).toBe(false);
    service.controls.release();
    await shown.waitFor();

    await page.getByRole('button', { name: 'Performance settings' }).last().click();
    await page.getByRole('radio', { name: 'Dollars ($)' }).click();
    await page.getByRole('button', { name: 'Close' }).click();
    await page
      .getByText(/^\$[\d,.]+ Year to Date$/)
      .last()
      .waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await row(page, 'Individual')
      .getByText(/^\$[\d,.]+$/)
      .nth(1)
      .waitFor();
  }, asAda),
);

test(
  'a failed account page recovers by itself',
  inApp(async (page, service) => {
    await page.getByText(/% Year to Date$/).waitFor();
    await uncovered(page);
    service.controls.setFault('BlendedHomeAccountViewPerformance', { errors: [{ message: 'down' }] });
    await row(page, 'Roth IRA').click();
    await page.getByText('Looks like something went wrong.').waitFor();
    service.controls.release();
    await letPass(page, 61);
    await page.getByText('Annual Contribution Tracker').waitFor();
    expect(await page.getByText('Looks like something went wrong.').count()).toBe(0);
  }, asAda),
);

test(
  'account pages show every text in full on the narrowest phone',
  inApp(async (page) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await page.getByText(/% Year to Date$/).waitFor();
    await uncovered(page);
    await row(page, 'Cash Account').click();
    await page.getByRole('heading', { name: 'FAQs' }).waitFor();
    const cutOff = await page.evaluate(() =>
      [...document.querySelectorAll('*')]
        .filter((element) => !element.childElementCount && element.scrollWidth > element.clientWidth)
        .filter((element) => getComputedStyle(element).overflowX === 'hidden')
        .map(({ textContent }) => textContent),
    );
    expect(cutOff).toEqual([]);
  }, asAda),
);

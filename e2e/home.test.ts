import type { Page } from 'playwright-core';

import { inApp, networkIdle, uncovered } from './browser';
import { atHome, focused } from './elements';
import { leaveFor, letPass } from './phone';

const asAda = { signedInAs: 'ada@example.com' };

const dollars = /^\$[\d,]+\.\d\d$/;
const total = (page: Page) => page.getByRole('heading', { name: dollars });
const notice = (page: Page, title: string) => page.getByText(title, { exact: true });

test(
  'the selected period and unit apply to every figure, even after a reload',
  inApp(async (page) => {
    await page.getByText(/% Year to Date$/).waitFor();
    await uncovered(page);
    await page.getByRole('button', { name: 'Performance settings' }).click();
    await page.getByRole('radio', { name: 'Past Year' }).click();
    await page.getByRole('radio', { name: 'Dollars ($)' }).click();
    await page.getByRole('button', { name: 'Close' }).click();

    const holds = async () => {
      await page.getByText(/^\$[\d,.]+ Past Year$/).waitFor();
      expect(await page.getByText(/\d%$/).count()).toBe(0);
    };
    await holds();
    await page.reload();
    await holds();
  }, asAda),
);

test(
  'a slow service shows placeholders for accounts, a failing one an error until it recovers',
  inApp(
    async (page, service) => {
      await page.getByLabel('Loading').waitFor();
      await page.getByRole('heading', { name: 'Explore' }).waitFor();
      service.controls.release();
      await total(page).waitFor();

      service.controls.setFault('BlendedHomeOverview', { errors: [{ message: 'down' }] });
      await page.reload();
      await notice(page, 'Undergoing Maintenance').waitFor();
      await uncovered(page);
      service.controls.release();
      await letPass(page, 61);
      await total(page).waitFor();
      expect(await notice(page, 'Undergoing Maintenance').count()).toBe(0);
    },
    {
      ...asAda,
      prepare: ({ controls }) => controls.setFault('BlendedHomeOverview', { hold: true }),
    },
  ),
);

test(
  'a maintenance notice disappears when the app returns to the foreground',
  inApp(
    async (page, service) => {
      const { title } = service.world.maintenance;
      await notice(page, title).waitFor();
      await uncovered(page);
      await page.getByRole('button', { name: 'Roth IRA' }).click();
      await page.getByRole('status').waitFor();
      await page.getByRole('tab', { name: 'Inbox' }).click();
      await page.getByRole('tab', { name: 'Inbox', selected: true }).waitFor();
      service.world.maintenance.enabled = false;
      await page.getByRole('tab', { name: 'Home' }).click();
      await total(page).waitFor();
      expect(await notice(page, title).count()).toBe(0);
    },
    {
      ...asAda,
      prepare: ({ world }) => {
        world.maintenance.enabled = true;
      },
    },
  ),
);

test(
  'the banner for corrections waits for their list, and disappears if they were made elsewhere',
  inApp(
    async (page, service) => {
      const banner = page.getByRole('button', { name: 'Your application needs attention' });
      await banner.waitFor();
      await uncovered(page);
      service.findInvestor('hugo@example.com')!.issues!.correctedAt = Date.now() - 60_000;
      await banner.click();
      await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
      expect(await notice(page, 'Something went wrong').count()).toBe(0);
      service.controls.release();
      await atHome(page);
      await banner.waitFor({ state: 'detached' });
    },
    {
      signedInAs: 'hugo@example.com',
      prepare: ({ controls }) => controls.setFault('GET /account/issues', { hold: true }),
    },
  ),
);

test(
  'money on its way is marked as soon as the transfers can be loaded',
  inApp(
    async (page, service) => {
      await total(page).waitFor();
      await uncovered(page);
      const onItsWay = page.getByRole('img', { name: 'Money on its way' });
      // All attempts of the request must fail.
      await networkIdle(page, service);
      expect(await onItsWay.count()).toBe(0);
      service.controls.release();
      await letPass(page, 60);
      await onItsWay.nth(1).waitFor();
    },
    { ...asAda, prepare: ({ controls }) => controls.setFault('RecentActivity', { html: 503 }) },
  ),
);

test(
  'returning to the app refreshes balances and pending money together',
  inApp(async (page, service) => {
    await total(page).waitFor();
    await uncovered(page);
    const before = await total(page).getAttribute('aria-label');
    const onItsWay = page.getByRole('img', { name: 'Money on its way' });
    await onItsWay.nth(1).waitFor();
    service.passDays(8);
    await leaveFor(page, 5);
    await page.getByRole('heading', { name: before!, exact: true }).waitFor({ state: 'detached' });
    await onItsWay.nth(1).waitFor({ state: 'detached' });
    expect(await total(page).count()).toBe(1);
  }, asAda),
);

test(
  'the home page requests everything above accounts and strategies before it appears, so that these never move',
  inApp(
    async (page, { controls }) => {
      const above = ['YieldboxHomeBanner', 'BlendedHomeUiSections', 'HomeWarningBanner', 'MaintenanceBanner'];
      const calls = () => above.map((name) => controls.callsOf(name).length);
      await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
      while ([...calls(), controls.callsOf('RecentActivity').length].includes(0)) await page.waitForTimeout(20);
      controls.release();
      await total(page).waitFor();
      await uncovered(page);
      expect(calls()).toEqual([1, 1, 1, 1]);
    },
    {
      ...asAda,
      // Held, to show that the other requests don't wait for these.
      prepare: ({ controls }) =>
        ['HomeScreen', 'AppConfigHomeBannerQuery'].forEach((name) => controls.setFault(name, { hold: true })),
    },
  ),
);

test(
  'closing an account that was opened with the keyboard returns the focus to its row',
  inApp(async (page) => {
    const row = page.getByRole('button', { name: 'Roth IRA' });
    await row.waitFor();
    await uncovered(page);
    await row.press('Enter');
    await page.getByRole('heading', { name: 'Roth IRA' }).waitFor();
    await page.getByRole('button', { name: 'Back' }).press('Enter');
    await focused(row).waitFor();
    expect(await page.getByRole('heading', { name: 'Roth IRA' }).count()).toBe(0);
  }, asAda),
);

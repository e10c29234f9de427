import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';
import { inApp, uncovered } from './browser';
import { button, heading } from './elements';
import { followLink, leaveFor } from './phone';

const PIN = '4711';

const card = (page: Page, title: string) => page.getByText(title, { exact: true }).first();

/** How often an event was sent. */
const told = ({ controls }: RunningService, event: string) =>
  controls.reports.filter(({ vendor, data }) => vendor === 'replay' && (data as { name?: string })?.name === event)
    .length;

const unlock = async (page: Page) => {
  await heading(page, 'Enter PIN').waitFor();
  await uncovered(page);
  await page.getByLabel('PIN', { exact: true }).last().fill(PIN);
  await heading(page, 'Enter PIN').waitFor({ state: 'detached' });
};

test(
  'a chapter plays to its end by itself, leads to the next one and keeps its tick',
  inApp(
    async (page) => {
      await card(page, 'How Velor invests').click();
      await page.getByText('2 / 4').waitFor();
      await page.getByText('Chapter Complete').waitFor();
      await page.getByText('Start', { exact: true }).click();
      await page.getByText('1 / 3').waitFor();
      await button(page, 'Close').click();
      await page.getByLabel('Completed').waitFor();
      await page.reload();
      await page.getByLabel('Completed').waitFor();
      expect(await page.getByLabel('Completed').count()).toBe(1);
    },
    { signedInAs: 'nia@example.com' },
  ),
);

test(
  'the viewer goes on where it was after an unlock, and tells of the end of a chapter once',
  inApp(
    async (page, service) => {
      await unlock(page);
      await card(page, 'How Velor invests').click();
      await page.getByText('1 / 4').waitFor();
      await button(page, 'Next').click();
      await page.getByText('2 / 4').waitFor();
      // Nothing plays beneath another page.
      await followLink(page, '/content/market-week-11');
      await page.waitForFunction(() => [...document.querySelectorAll('video')].every(({ paused }) => paused));
      await page.goBack();
      await leaveFor(page, 16);
      await unlock(page);
      await page.getByText('2 / 4').waitFor();
      await page.getByText('Chapter Complete').waitFor();
      await leaveFor(page, 16);
      await unlock(page);
      await page.getByText('Chapter Complete').waitFor();
      expect(told(service, 'magic-moment-chapter-completed')).toBe(1);
    },
    {
      signedInAs: 'nia+opened@example.com',
      prepare: (service) => {
        service.findInvestor('nia+opened@example.com')!.pin = PIN;
      },
    },
  ),
);

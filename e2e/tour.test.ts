import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';
import { inApp } from './browser';
import { button, unlock } from './elements';
import { followLink, leaveFor } from './phone';

const card = (page: Page, title: string) => page.getByText(title, { exact: true }).first();

/** Number of times an event was sent. */
const countEvents = ({ controls }: RunningService, event: string) =>
  controls.reports.filter(({ vendor, data }) => vendor === 'replay' && (data as { name?: string })?.name === event)
    .length;

test(
  'a chapter plays to its end, starts the next one and stays ticked',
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
  'the viewer resumes after an unlock, and reports the end of a chapter once',
  inApp(
    async (page, service) => {
      await unlock(page);
      await card(page, 'How Velor invests').click();
      await page.getByText('1 / 4').waitFor();
      await button(page, 'Next').click();
      await page.getByText('2 / 4').waitFor();
      // Covered pages play nothing.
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
      expect(countEvents(service, 'magic-moment-chapter-completed')).toBe(1);
    },
    { signedInAs: 'nia+opened@example.com', hasPin: true },
  ),
);

import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';
import { inApp } from './browser';
import { atHome, button } from './elements';
import { followLink } from './phone';

const openTour = async (page: Page) => {
  await atHome(page);
  await followLink(page, '/onboard/magic-moment');
  await page.getByText('1 / 4').waitFor();
};

/** What the tour told about itself. */
const told = ({ controls }: RunningService) =>
  [...JSON.stringify(controls.reports).matchAll(/"(intro-tour-[a-z-]+)"/g)].map(([, event]) => event);

const asAda = { signedInAs: 'ada@example.com' };

test(
  'the intro tour goes on by hand and when a film has ended, up to its end',
  inApp(async (page, service) => {
    await openTour(page);
    await button(page, 'Next').click();
    await page.getByText('2 / 4').waitFor();
    await page.getByText('3 / 4').waitFor();
    await atHome(page);
    const views = Array.from({ length: 3 }, () => 'intro-tour-page-view');
    expect(told(service)).toEqual([...views, 'intro-tour-completed']);
  }, asAda),
);

test(
  'the intro tour can be left at once',
  inApp(async (page, service) => {
    await openTour(page);
    await button(page, 'Close').click();
    await atHome(page);
    expect(told(service)).toEqual(['intro-tour-page-view', 'intro-tour-exited-early']);
    // The welcome page lies beneath, which is for others.
    await openTour(page);
    await page.goBack();
    await atHome(page);
  }, asAda),
);

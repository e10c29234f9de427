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

/** Events that the tour reported. */
const reportedEvents = ({ controls }: RunningService) =>
  [...JSON.stringify(controls.reports).matchAll(/"(intro-tour-[a-z-]+)"/g)].map(([, event]) => event);

const asAda = { signedInAs: 'ada@example.com' };

test(
  'the intro tour continues on a press or at the end of a film, up to its last page',
  inApp(async (page, service) => {
    await openTour(page);
    await button(page, 'Next').click();
    await page.getByText('2 / 4').waitFor();
    await page.getByText('3 / 4').waitFor();
    await atHome(page);
    const views = Array.from({ length: 3 }, () => 'intro-tour-page-view');
    expect(reportedEvents(service)).toEqual([...views, 'intro-tour-completed']);
  }, asAda),
);

test(
  'the intro tour can be skipped at once',
  inApp(async (page, service) => {
    await openTour(page);
    await button(page, 'Close').click();
    await atHome(page);
    expect(reportedEvents(service)).toEqual(['intro-tour-page-view', 'intro-tour-exited-early']);
    // The page beneath is the welcome page, which is meant for other investors.
    await openTour(page);
    await page.goBack();
    await atHome(page);
  }, asAda),
);

import { once } from 'node:events';
import type { AddressInfo } from 'node:net';

import type { Page } from 'playwright-core';

import { createWebClient } from '../service/webClient';
import { inApp } from './browser';
import { button, heading } from './elements';
import { followLink } from './phone';

const asAda = { signedInAs: 'ada@example.com' };

const openInbox = (page: Page) => page.getByRole('tab', { name: 'Inbox' }).click();

/** Newest article in the card strip. Its card turns pale once read. */
const expectCard = (page: Page, look: 'fresh' | 'pale') =>
  page.waitForFunction((isPale) => {
    const title = [...document.querySelectorAll('[role=button] *')].find(
      (part) => part.textContent === 'Growing without burning',
    );
    const isFaint = (part: Element | null): boolean =>
      part !== null && (Number(getComputedStyle(part).opacity) < 0.5 || isFaint(part.parentElement));
    return title && isFaint(title) === isPale;
  }, look === 'pale');

test(
  'closing an article keeps the scroll position, and its card stays pale',
  inApp(async (page) => {
    await openInbox(page);
    await expectCard(page, 'fresh');
    await button(page, 'View All').first().click();
    await page.getByRole('radio', { name: 'The Ledger' }).click();
    const entry = page.getByText('The art of selling late');
    await entry.scrollIntoViewIfNeeded();
    const heightOf = async () => (await entry.boundingBox())!.y;
    const before = await heightOf();
    await entry.click();
    await heading(page, 'The art of selling late').waitFor();
    await button(page, 'Close').click();
    await heading(page, 'The art of selling late').waitFor({ state: 'detached' });
    // The list estimates the height of unmounted rows from mounted ones.
    expect(Math.abs((await heightOf()) - before)).toBeLessThan(20);
    await button(page, 'Back').click();

    await page.getByText('Growing without burning').first().click();
    await heading(page, 'Growing without burning').waitFor();
    await button(page, 'Close').click();
    await expectCard(page, 'pale');
    await page.reload();
    await openInbox(page);
    await expectCard(page, 'pale');
  }, asAda),
);

test('a story opens pages of the app and falls silent; another site opens outside', async () => {
  const webClient = createWebClient().listen(0);
  await once(webClient, 'listening');
  process.env.WEB_CLIENT_PORT = String((webClient.address() as AddressInfo).port);
  try {
    await inApp(async (page) => {
      await followLink(page, '/content/how-a-trade-works');
      const story = page.frameLocator('iframe[title=Story]');
      const press = (name: string) => story.getByRole('link', { name }).click();
      const isMuted = () => story.locator('audio').evaluate((sound) => (sound as HTMLAudioElement).muted);
      await press('Next');
      await press('See Corestone');
      await heading(page, 'Corestone').waitFor();
      expect(await isMuted()).toBe(true);
      await button(page, 'Back').click();
      await heading(page, 'Corestone').waitFor({ state: 'detached' });
      expect(await isMuted()).toBe(false);

      await press('Next');
      const opened = page.context().waitForEvent('page');
      await press('Who else writes about it');
      await heading(await opened, 'Another site').waitFor();
      await story.getByRole('heading', { name: 'Then we hold.' }).waitFor();
    }, asAda)();
  } finally {
    webClient.closeAllConnections();
    webClient.close();
  }
});

import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';

/** Returns the secrets that are stored or sent in plain text where others could read them. */
export const findTraces = async (page: Page, { controls }: RunningService, ...secrets: string[]) => {
  const kept = await page.evaluate(() => [localStorage, sessionStorage, document.cookie, location.href]);
  const written = JSON.stringify([controls.calls, controls.reports, kept]);
  // Ids and times can contain the same digits by chance.
  return secrets.filter((secret) => new RegExp(String.raw`(?<![\w-])${secret}(?![\w-])`).test(written));
};

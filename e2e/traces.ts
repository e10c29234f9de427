import type { Page } from 'playwright-core';

import type { RunningService } from '../service/testing';

/** Those of the secrets, all of them plain text, that are written down where others can read them. */
export const findTraces = async (page: Page, { controls }: RunningService, ...secrets: string[]) => {
  const kept = await page.evaluate(() => [localStorage, sessionStorage, document.cookie, location.href]);
  const written = JSON.stringify([controls.calls, controls.reports, kept]);
  // Ids and times can hold the same digits by chance.
  return secrets.filter((secret) => new RegExp(String.raw`(?<![\w-])${secret}(?![\w-])`).test(written));
};

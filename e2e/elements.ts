import type { Locator, Page } from 'playwright-core';

import { PIN, uncovered } from './browser';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** Matches the element only while it has the focus. */
export const focused = (element: Locator) => element.and(element.page().locator(':focus'));

export const atHome = async (page: Page) => {
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  await uncovered(page);
};

export const unlock = async (page: Page, pin = PIN) => {
  const prompt = heading(page, 'Enter PIN');
  await prompt.waitFor();
  await uncovered(page);
  await page.getByLabel('PIN', { exact: true }).last().fill(pin);
  await prompt.waitFor({ state: 'detached' });
};

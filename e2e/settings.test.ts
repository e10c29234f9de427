import type { Page } from 'playwright-core';

import { demo } from '../service/world/investors';
import { inApp } from './browser';
import { atHome, button, field, heading, unlock } from './elements';
import { leaveFor } from './phone';

const openAccountTab = async (page: Page) => {
  await atHome(page);
  await page.getByRole('tab', { name: 'Account' }).click();
};

test(
  'an e-mail change survives a visit to another app and a failed load',
  inApp(
    async (page, service) => {
      await unlock(page);
      await openAccountTab(page);
      await page.getByText('Account Details, Open/Close Account, App Preferences').click();
      await page.getByText('Personal Profile').click();
      await button(page, 'Email ben+pin@example.com Verified').click();
      await field(page, 'Email Address').fill(' benedict@example.com');
      await button(page, 'Continue').last().click();
      await field(page, 'Verification code').waitFor();

      await leaveFor(page, 16);
      await unlock(page);
      service.controls.setFault('GET /content-v2/quote', { html: 503 });
      await field(page, 'Verification code').fill(demo.codes.Sms);
      await button(page, 'Continue').last().click();
      await page.getByText('OK', { exact: true }).click();
      await heading(page, 'Please confirm your email address.').waitFor();
      await leaveFor(page, 16);
      await unlock(page);
      await page.getByText('We’ve sent an email to benedict@example.com.').waitFor();

      await button(page, 'Continue').last().click();
      await button(page, 'Email benedict@example.com Unverified').waitFor();
      expect(service.findInvestor('benedict@example.com')).toMatchObject({ userId: 'ben-pin', isVerified: false });
      expect(service.controls.callsOf('UpsertPersonalInfo')).toHaveLength(2);
    },
    { signedInAs: 'ben+pin@example.com' },
  ),
);

test(
  'a log-in after another investor’s chat shows a separate chat',
  inApp(
    async (page) => {
      const chat = page.frameLocator('iframe[title="Support chat"]');
      await openAccountTab(page);
      await page.getByText('Chat with Us').click();
      await chat.getByText('Hi Ada! How can we help?').waitFor();
      await chat.getByRole('textbox', { name: 'Message' }).fill('Where is my money?');
      await chat.getByRole('button', { name: 'Send' }).click();
      await chat.getByText('Thank you, Ada.').waitFor();
      const outside = page.waitForEvent('popup');
      await chat.getByRole('link').click();
      await (await outside).close();
      await button(page, 'Close').click();
      await button(page, 'Log Out').click();

      await button(page, 'Log In').click();
      await field(page, 'Email').fill('ben@example.com');
      await field(page, 'Password').fill(demo.password);
      await button(page, 'Continue').click();
      await openAccountTab(page);
      await page.getByText('Chat with Us').click();
      await chat.getByText('Hi Ben! How can we help?').waitFor();
      expect(await chat.getByText(/Ada|money/).count()).toBe(0);
    },
    { signedInAs: 'ada@example.com' },
  ),
);

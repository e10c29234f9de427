import type { Page } from 'playwright-core';

import { demo } from '../service/world/investors';
import { inApp, uncovered } from './browser';
import { atHome, button, field } from './elements';
import { findTraces } from './traces';

const openLogin = async (page: Page) => {
  await button(page, 'Log In').click();
  await field(page, 'Email').waitFor();
};

const logIn = async (page: Page, email: string, password = demo.password) => {
  await openLogin(page);
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill(password);
  await button(page, 'Continue').click();
};

test(
  'a wrong password shows an error, spaces around the right one don’t matter, and no secret is stored',
  inApp(async (page, service) => {
    await logIn(page, ' ada@example.com ', 'not it');
    const alert = page.getByRole('alertdialog');
    await alert.getByText('Sorry, could not find the provided email/password combination.').waitFor();
    await alert.getByRole('button').click();
    await field(page, 'Password').fill(` ${demo.password} `);
    await field(page, 'Password').press('Enter');
    await atHome(page);

    expect(await findTraces(page, service, demo.password, 'not it')).toEqual([]);
    await page.reload();
    await atHome(page);
  }),
);

const WRONG_CODE = '908172';
const typeCode = (code: string) => (page: Page) => field(page, 'Verification code').fill(code);
const typeIdentity = (birthday: string, ssn: string) => async (page: Page) => {
  await field(page, 'Date of Birth').fill(birthday);
  await field(page, 'Last 4 digits of SSN').fill(ssn);
};

test.each([
  ['sms', typeCode(WRONG_CODE), typeCode(demo.codes.Sms)],
  ['email', typeCode(WRONG_CODE), typeCode(` ${demo.codes.Email}`)],
  ['app', typeCode(WRONG_CODE), typeCode(demo.codes.AuthenticatorApp)],
  ['ssn', typeIdentity('02011990', '6789'), typeIdentity('01311990', '6789')],
])('the second factor by %s reports a wrong answer, and accepts the right one', (factor, wrong, right) =>
  inApp(async (page, service) => {
    await logIn(page, `ada+${factor}@example.com`);
    await wrong(page);
    await button(page, 'Continue').click();
    await page.getByText('That code is wrong.').waitFor();
    await right(page);
    await button(page, 'Continue').click();
    await atHome(page);
    expect(await page.getByText('Verify your identity').count()).toBe(0);
    expect(await findTraces(page, service, WRONG_CODE, ...Object.values(demo.codes), '6789,1990-01-31')).toEqual([]);
  })(),
);

test(
  'a code can be sent again or by e-mail, which clears the typed one',
  inApp(async (page) => {
    await logIn(page, 'ada+sms@example.com');
    await page.getByText('the phone number ending in').waitFor();
    await typeCode('12')(page);
    await page.getByText('Having trouble? Send code via email').click();
    await page.getByText('Please enter the code sent to your email.').waitFor();
    expect(await field(page, 'Verification code').inputValue()).toBe('');
    await typeCode(demo.codes.Email)(page);
    await field(page, 'Verification code').press('Enter');
    await atHome(page);
  }),
);

test(
  'a forgotten password is replaced by a new one',
  inApp(async (page, service) => {
    await openLogin(page);
    await field(page, 'Email').fill('ada@example.com');
    await page.getByText('Forgot Password?').click();
    await button(page, 'Continue').click();
    await page.getByText('We emailed a reset code to ada@example.com.').waitFor();
    await field(page, 'Reset Code').fill(` ${service.backend.mail.at(-1)!.code} `);
    await field(page, 'New Password').fill(' new pass word ');
    await button(page, 'Continue').click();
    await page.getByText('Your password has been successfully reset.').waitFor();
    await page.getByRole('alertdialog').getByRole('button').click();
    await field(page, 'Email').fill('ada@example.com');
    await field(page, 'Password').fill('new pass word');
    await button(page, 'Continue').click();
    await atHome(page);
    expect(service.controls.callsOf('Login')).toHaveLength(1);
    expect(await findTraces(page, service, 'new pass word', service.backend.mail.at(-1)!.code!)).toEqual([]);
  }),
);

test(
  'a sign-up with a known address leads to the log-in, one with a new address into the app',
  inApp(async (page, service) => {
    await button(page, 'Join Us').click();
    await field(page, 'Email').fill('ada@example.com');
    await field(page, 'Password').fill('long enough');
    await button(page, 'Continue').click();
    await page.getByRole('alertdialog').getByText('Account Exists').waitFor();
    await button(page, 'Go back').click();
    await field(page, 'Email').fill('mary@example.com ');
    await button(page, 'Continue').click();
    await field(page, 'Legal First Name').fill('Mary Ann ');
    await field(page, 'Legal Last Name').fill('Evans');
    await button(page, 'Continue').click();
    await page.waitForFunction(() => !document.body.innerText.includes('What’s your first and last name?'));
    await uncovered(page);
    expect(service.backend.findInvestor('mary@example.com')).toMatchObject({
      firstName: 'Mary Ann',
      lastName: 'Evans',
    });
    expect(await findTraces(page, service, 'long enough')).toEqual([]);
  }),
);

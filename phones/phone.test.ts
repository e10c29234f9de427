import { onPhone, systems, unlock } from './onPhone';

describe.each(systems)('on %s', (os) => {
  test.concurrent('a deposit goes through, with a look at another app in the middle', async () => {
    const faults = await onPhone(os, { signedInAs: 'ben@example.com', hasPin: true }, async (phone, { world }) => {
      await unlock(phone);
      const count = world.movements.length;
      await phone.press('Transfer');
      await phone.press(/^Deposit/);
      for (const digit of '500') await phone.press(digit);
      await phone.leaveFor(16);
      await unlock(phone);
      await phone.press('Continue');
      await phone.press('Confirm');
      await phone.see('Up next');
      expect(world.movements.slice(count)).toMatchObject([{ kind: 'deposit', amount: 500 }]);
    });
    expect(faults).toEqual([]);
  });

  test.concurrent('a withdrawal goes through, with a look for the code in another app', async () => {
    const faults = await onPhone(os, { signedInAs: 'ada@example.com', hasPin: true }, async (phone, { world }) => {
      await unlock(phone);
      const count = world.movements.length;
      await phone.follow('/strategy/corestone');
      await phone.press('Withdraw');
      await phone.press(/^I need the money/);
      for (const digit of '250') await phone.press(digit);
      await phone.press('Continue');
      await phone.press(/^Everyday/);
      await phone.press('Confirm');
      await phone.see('Enter verification code');
      await phone.leaveFor(16);
      await unlock(phone);
      await phone.type('Verification code', '246810');
      await phone.press('Continue');
      await phone.see('$250 withdrawal');
      expect(world.movements.slice(count)).toMatchObject([{ kind: 'withdrawal', amount: 250 }]);
    });
    expect(faults).toEqual([]);
  });

  test.concurrent('a link opens the app on its page', async () => {
    const faults = await onPhone(os, { signedInAs: 'ada@example.com', link: '/strategy/cash' }, (phone) =>
      phone.see('Why keep cash here?'),
    );
    expect(faults).toEqual([]);
  });

  test.concurrent('who starts without a network gets on once there is one', async () => {
    const faults = await onPhone(os, { signedInAs: 'ada@example.com', isOffline: true }, async (phone) => {
      await phone.see('You’ve lost internet connection.');
      await phone.goOnline();
      await phone.see('Explore');
    });
    expect(faults).toEqual([]);
  });

  test.concurrent('a log-out leaves nothing of the investor on the phone', async () => {
    const faults = await onPhone(os, { signedInAs: 'omar@example.com' }, async (phone) => {
      await phone.press('Verify Account');
      await phone.press(/^Proof of address/);
      await phone.press('Upload');
      await phone.press('Choose a File');
      const isKept = async (count: number) => {
        const { secrets, cookies, files } = await phone.readKept();
        return [secrets, cookies, files].every((each) => Object.keys(each).length === count);
      };
      await phone.until('The sign-in and the file on the phone', () => isKept(1));
      await phone.follow('/inbox');
      await phone.press('Account');
      await phone.press('Log Out');
      await phone.see('Log In');
      await phone.until('The phone without them', () => isKept(0));
      expect(JSON.stringify(await phone.readKept())).not.toContain('omar');
    });
    expect(faults).toEqual([]);
  });
});

test('Android’s back button leads through the pages, and then out of the app', async () => {
  const faults = await onPhone('android', { signedInAs: 'ada@example.com' }, async (phone) => {
    await phone.see('Explore');
    await phone.follow('/strategy/cash');
    await phone.see('Why keep cash here?');
    await phone.goBack();
    await phone.see('Explore');
    await phone.goBack();
    await phone.until('The way out of the app', phone.isLeft);
  });
  expect(faults).toEqual([]);
});

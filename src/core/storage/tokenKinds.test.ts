import { renderHook } from '@testing-library/react-native';

import { decodeToken, isMFAToken, isUserToken, useDecodedMFAToken } from './tokenKinds';

const issue = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;

test.each([
  [{ verifyMFA: null }, { mfa: true, user: false }],
  [{ userId: 'é1' }, { mfa: false, user: true }],
])('a token with %p', (claims, kinds) => {
  const decoded = decodeToken(issue(claims));
  expect(decoded).toEqual(claims);
  expect({ mfa: isMFAToken(decoded), user: isUserToken(decoded) }).toEqual(kinds);
});

test('a screen gets the claims of a token that waits for the second factor, and of no other token', async () => {
  const verifyMFA = { format: 'Sms', phoneSuffix: '42' };
  const { result, rerender } = await renderHook(useDecodedMFAToken, { initialProps: issue({ verifyMFA }) });
  expect(result.current).toEqual({ verifyMFA });
  for (const token of [issue({ userId: '1' }), 'no token', '']) {
    await rerender(token);
    expect(result.current).toBeUndefined();
  }
});

import { act, renderHook } from '@testing-library/react-native';

import { validateBirthday } from './birthday';
import { isValidAddressField, useAddress } from './useAddress';
import {
  isEmailValid,
  isPasswordValid,
  isValidAccountNumber,
  isValidBankName,
  isValidMicroAmount,
  isValidPhoneNumber,
  isValidRoutingNumber,
} from './validators';

test.each<[(text: string) => boolean, valid: string[], invalid: string[]]>([
  [
    isEmailValid,
    ['a@b.co', 'first.last+tag@mail.example.com', '"odd name"@b.co', 'a@[10.0.0.1]'],
    ['', 'a', 'a@b', 'a@b.c', 'a b@c.de', '.a@b.co', 'a..b@c.de', 'a@b_c.de', 'a@b.co ', 'a@b@c.de'],
  ],
  [isPasswordValid, ['x'], ['']],
  [(text) => isPasswordValid(text, { minLength: 8 }), ['12345678'], ['1234567']],
  [isValidAccountNumber, ['1', '12345678901234567'], ['', '123456789012345678', '12a', '1\n']],
  [isValidRoutingNumber, ['123456789'], ['12345678', '1234567890', '12345678 ', '123 456789']],
  [isValidBankName, ['  '], ['a']],
  [isValidMicroAmount, ['1', '99'], ['0', '100', '', '5c']],
  [isValidPhoneNumber, ['5551234567', 'call +15551234567 now'], ['555-123-4567', '']],
  [(text) => isValidAddressField('state', text), ['CA'], ['C', ' C ']],
  [(text) => isValidAddressField('zipCode', text), [' 12345 '], ['1234', '12345-6789']],
  [(text) => isValidAddressField('constructor', text), [], ['text']],
])('%s', (check, valid, invalid) => {
  expect([valid.filter((text) => !check(text)), invalid.filter(check)]).toEqual([[], []]);
});

describe('a birthday', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 5, 15, 12) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['', 'nothing'],
    ['06152006', 'nothing'],
    ['06162006', 'Sorry, you must be 18'],
    ['02301990', 'Please enter a valid date'],
    ['0615199', 'Please enter a valid date'],
    ['06161903', 'nothing'],
    ['06151903', 'over 120 years old'],
  ])('the birthday %s is answered with %s', (text, error) => {
    expect(validateBirthday(text).error ?? 'nothing').toContain(error);
  });
});

test('an address form shows missing fields after its first render', async () => {
  const readings: boolean[] = [];
  const form = await renderHook(() => {
    const address = useAddress({ line1: '1 Main St', city: 'Salem', state: 'OR', zipCode: '97301' });
    readings.push(address.canSubmit);
    return address;
  });
  expect(readings).toEqual([false, true]);
  await act(() => {
    form.result.current.setAddressField('city', ' ');
    form.result.current.setAddressField('zipCode', '9730');
  });
  expect(form.result.current).toMatchObject({
    canSubmit: false,
    errors: ['City is required', 'Zip Code must match the format #####'],
    address: { line1: '1 Main St', zipCode: '9730' },
  });
});

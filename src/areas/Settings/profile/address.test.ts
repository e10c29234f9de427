import { addressText } from './address';

test.each([
  [undefined, ''],
  [{ line1: '1 Main St', city: 'Salem', state: 'OR', zipCode: '97301' }, '1 Main St\nSalem, OR 97301'],
  [{ line1: '1 Main St', line2: 'Apt 4', city: '', state: 'OR' }, '1 Main St Apt 4\nOR'],
  [{ line1: '', line2: null, city: '', state: '', zipCode: '' }, ''],
])('an address leaves out missing parts: %j', (address, text) => {
  expect(addressText(address)).toBe(text);
});

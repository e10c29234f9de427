/*
 * Pins down the limits and the order of the sign-up checks: 20 and 10 letters pass together, 20
 * and 11 do not.
 */
import { findCredentialErrors, findNameError } from './validation';

test.each([
  ['Ada', 'Byron', undefined],
  ['A'.repeat(20), 'B'.repeat(10), undefined],
  ['A'.repeat(20), 'B'.repeat(11), /^Sorry, our broker-dealer requires/],
  ['A'.repeat(21), '', /^Please enter a legal first name/],
  ['Ada', '', /^Please enter a legal last name/],
])('the legal name %s %s', (firstName, lastName, problem) => {
  const found = findNameError(firstName, lastName);
  if (problem) expect(found).toMatch(problem);
  else expect(found).toBeUndefined();
});

test('both problems of an address and a password are told, blanks around them not counted', () => {
  // Trimmed, this password has 7 characters, while the 8 of the next one include its inner blank.
  expect(findCredentialErrors('ada@example', ' 1234567 ')).toHaveLength(2);
  expect(findCredentialErrors(' ada@example.com ', '1234 678')).toEqual([]);
});

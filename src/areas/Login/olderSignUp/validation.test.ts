import { findCredentialErrors, findNameError } from './validation';

test.each([
  ['Ada', 'Byron', ''],
  ['A'.repeat(20), 'B'.repeat(10), ''],
  ['A'.repeat(20), 'B'.repeat(11), 'Sorry, our broker-dealer requires'],
  ['A'.repeat(21), '', 'Please enter a legal first name'],
  ['Ada', '', 'Please enter a legal last name'],
])('the legal name %s %s', (firstName, lastName, problem) => {
  expect((findNameError(firstName, lastName) ?? '').slice(0, problem.length || undefined)).toBe(problem);
});

test('an email and a password are both validated, without surrounding spaces', () => {
  expect(findCredentialErrors('ada@example', ' 1234567 ')).toHaveLength(2);
  expect(findCredentialErrors(' ada@example.com ', '1234 678')).toEqual([]);
});

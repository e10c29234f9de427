import { SUPPORT_EMAIL } from '../../../core/links';
import { cleanPassword } from '../../../core/signIn/password';
import { isEmailValid, isPasswordValid } from '../../../core/validation/validators';

const MAX_NAME_LENGTH = 20;
const MAX_FULL_NAME_LENGTH = 30;

export const findCredentialErrors = (email: string, password: string) =>
  [
    !isEmailValid(email.trim()) && 'Please enter a valid email address',
    !isPasswordValid(cleanPassword(password), { minLength: 8 }) &&
      'You must enter a password with a minimum of 8 characters.',
  ].filter((error) => error !== false);

const withContact = (problem: string, name: string) =>
  `${problem}\n\nIf your ${name} as it appears on government documents (Passport, Driver's License, etc) is longer than that, please contact ${SUPPORT_EMAIL}.`;

const isLegalName = (name: string) => name !== '' && name.length <= MAX_NAME_LENGTH;

/** First error in a legal name, if any. */
export const findNameError = (firstName: string, lastName: string) => {
  const invalidName = !isLegalName(firstName) ? 'legal first name' : !isLegalName(lastName) && 'legal last name';
  if (invalidName) return withContact(`Please enter a ${invalidName} that is 20 characters or less.`, invalidName);
  if (firstName.length + lastName.length > MAX_FULL_NAME_LENGTH) {
    return withContact(
      'Sorry, our broker-dealer requires that first name and last name are not over 30 characters combined.',
      'full legal name',
    );
  }
  return undefined;
};

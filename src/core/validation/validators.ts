const atom = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const label = '[a-zA-Z0-9-]+';

export const emailRe = new RegExp(
  String.raw`^(${atom}(\.${atom})*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(${label}\.)+[a-zA-Z]{2,})$`,
);

export const isEmailValid = (email: string) => emailRe.test(email);

export const isPasswordValid = (password: string, { minLength = 1 } = {}) =>
  password !== '' && password.length >= minLength;

export const isValidAccountNumber = (text: string) => /^[0-9]{1,17}$/.test(text);

export const isValidRoutingNumber = (text: string) => /^[0-9]{9}$/.test(text);

export const isValidBankName = (name: string) => name.length >= 2;

/** Range of a micro-deposit in cents, which verifies the owner of a bank account. */
export const isValidMicroAmount = (cents: string | number) => Number(cents) >= 1 && Number(cents) < 100;

export const isValidPhoneNumber = (text: string) => /[0-9]{10}/.test(text);

/** Trims spaces at both ends, which are usually typing mistakes. Use it wherever a password is checked or sent. */
export const cleanPassword = (typed: string) => typed.trim();

/** For a change whose outcome is unknown: there is no request to check a password. */
export const PASSWORD_MAY_BE_CHANGED =
  'Your password may have been changed. Please try the new one first when you log in.';

/** The password that is checked and sent, wherever one is typed: blanks at its ends are slips, those inside are meant. */
export const cleanPassword = (typed: string) => typed.trim();

/** Nobody can ask whether a password holds. */
export const PASSWORD_MAY_BE_CHANGED =
  'Your password may have been changed. Please try the new one first when you log in.';

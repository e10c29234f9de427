/** The password that is checked and sent, wherever one is typed: blanks at its ends are slips, those inside are meant. */
export const cleanPassword = (typed: string) => typed.trim();

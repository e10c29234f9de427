/** Text for a lost response: the request may have been carried out. */
export const lostAnswerText = (possibility: string, advice = '') =>
  `We didn’t get an answer, so ${possibility}. ${advice}`.trimEnd();

/** The same text, with the advice to check before a retry. */
export const checkBeforeRetryText = (possibility: string, toCheck = 'it') =>
  lostAnswerText(possibility, `Please check ${toCheck} before you try again.`);

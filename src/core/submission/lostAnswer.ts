/** Tells that a request may have been carried out, as its answer was lost. */
export const lostAnswerText = (possibility: string, advice = '') =>
  `We didn’t get an answer, so ${possibility}. ${advice}`.trimEnd();

/** Also asks to look before the next try. */
export const checkBeforeRetryText = (possibility: string, toCheck = 'it') =>
  lostAnswerText(possibility, `Please check ${toCheck} before you try again.`);

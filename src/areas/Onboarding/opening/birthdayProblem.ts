import type { BirthdayValidation } from '../../../core/validation/birthday';

/** Error for a birthday that doesn't allow investing. Each page has its own text for an invalid date. */
export const findBirthdayProblem = (
  { isValidDate, oldEnough, isBelowMaxAge, age }: BirthdayValidation,
  notADate: string,
) => {
  if (!isValidDate) return notADate;
  if (!oldEnough) return 'Sorry, you must be 18 years old to invest in Velor';
  return isBelowMaxAge
    ? undefined
    : `You entered a birthday that would make you ${age} years old. Are you sure this is correct?`;
};

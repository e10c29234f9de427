/**
 * First and last calendar day on which withdrawn money may arrive, as days after the request or, for a held
 * withdrawal, after the end of its hold.
 */
export const arrivalDays = ({ isToCash = false, isHeld = false }): readonly [first: number, last: number] => {
  if (isHeld) return [0, 2];
  return isToCash ? [2, 3] : [3, 5];
};

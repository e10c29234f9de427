/** The option "none of the above", which excludes all others. */
export const DESELECT_ALL_OPTIONS_VALUES = 'none';

/** Selected values of a multiple choice; empty unless the answer is a list. */
export const chosenValues = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : []);

export const without = (values: unknown[], value: unknown) => values.filter((other) => other !== value);

/** Applies the "none" rule to the selection reported by the option list. */
export const resolveNone = (reported: unknown[], stored: unknown[]) => {
  if (!reported.includes(DESELECT_ALL_OPTIONS_VALUES)) return reported;
  return stored.includes(DESELECT_ALL_OPTIONS_VALUES)
    ? without(reported, DESELECT_ALL_OPTIONS_VALUES)
    : [DESELECT_ALL_OPTIONS_VALUES];
};

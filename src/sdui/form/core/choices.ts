/** The option that none of the others applies: it excludes them. */
export const DESELECT_ALL_OPTIONS_VALUES = 'none';

/** The answer of a multiple choice; anything but a list is no answer. */
export const chosenValues = (answer: unknown): unknown[] => (Array.isArray(answer) ? answer : []);

export const without = (values: unknown[], value: unknown) => values.filter((other) => other !== value);

/** What to store when the list of options tells a new choice. */
export const resolveNone = (reported: unknown[], stored: unknown[]) => {
  if (!reported.includes(DESELECT_ALL_OPTIONS_VALUES)) return reported;
  return stored.includes(DESELECT_ALL_OPTIONS_VALUES)
    ? without(reported, DESELECT_ALL_OPTIONS_VALUES)
    : [DESELECT_ALL_OPTIONS_VALUES];
};

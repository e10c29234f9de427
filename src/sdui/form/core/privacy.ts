import type { FormElement } from '../types';

/** Places of answers that no recording may hold, also where they are chosen and not typed. */
const personal = /address|birth|income|phone|ssn|taxFilingStatus/i;

/** Whether an element stays out of screen recordings. What is typed always does: nothing tells a name from a code. */
export const isHiddenFromReplay = (element: FormElement) =>
  element.__typename === 'UiFormTextInputComponent' ||
  ('hideFromFullStory' in element && element.hideFromFullStory === true) ||
  ('ref' in element && personal.test(element.ref ?? ''));

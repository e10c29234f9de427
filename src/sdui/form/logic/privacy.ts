import type { FormElement } from '../types';

/** Paths of answers that must never be recorded, even if they are selected rather than typed. */
const personal = /address|birth|income|phone|ssn|taxFilingStatus/i;

/** Whether an element is hidden from session recordings. Typed text always is, because it could be sensitive. */
export const isHiddenFromReplay = (element: FormElement) =>
  element.__typename === 'UiFormTextInputComponent' ||
  ('hideFromFullStory' in element && element.hideFromFullStory === true) ||
  ('ref' in element && personal.test(element.ref ?? ''));

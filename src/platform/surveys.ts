import type { Surveys } from './surveys.types';

/** The maker of the surveys has no package for this version of the toolkit yet: none are shown. */
export const surveys: Surveys = { start: () => {}, Provider: ({ children }) => children };

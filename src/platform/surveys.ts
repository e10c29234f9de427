import type { Surveys } from './surveys.types';

/** The survey vendor has no package for this React Native version yet: no surveys are shown. */
export const surveys: Surveys = { start: () => {}, Provider: ({ children }) => children };

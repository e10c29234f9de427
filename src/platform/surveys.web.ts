import { reportToLocalService } from './reportToLocalService';
import type { Surveys } from './surveys.types';

export const surveys: Surveys = {
  start: () => reportToLocalService('surveys', 'start', {}),
  Provider: ({ children }) => children,
};

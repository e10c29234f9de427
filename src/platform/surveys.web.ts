import { tellStandIn } from './standIn';
import type { Surveys } from './surveys.types';

export const surveys: Surveys = {
  start: () => tellStandIn('surveys', 'start', {}),
  Provider: ({ children }) => children,
};

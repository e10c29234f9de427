import { stripUrlQueries } from '../utils/stripUrlQueries';
import type { ErrorReporter } from './errorReporter.types';
import { reportToLocalService } from './reportToLocalService';

const report = (call: string, data: unknown) => reportToLocalService('error-reporter', call, stripUrlQueries(data));

export const errorReporter: ErrorReporter = {
  start: ({ environment, release }) => report('start', { environment, release }),
  captureException: (error, details) => report('captureException', { error, ...details }),
  captureMessage: (message, details) => report('captureMessage', { message, ...details }),
  addBreadcrumb: (note) => report('addBreadcrumb', note),
  setUser: (user) => report('setUser', user),
  setContext: (name, context) => report('setContext', { name, context }),
  startTransaction: () => () => {},
};

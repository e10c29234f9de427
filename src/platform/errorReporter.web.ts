import type { ErrorReporter } from './errorReporter.types';
import { reportToLocalService } from './reportToLocalService';
import { stripUrlQueries } from './stripUrlQueries';

const tell = (call: string, data: unknown) => reportToLocalService('error-reporter', call, stripUrlQueries(data));

export const errorReporter: ErrorReporter = {
  start: ({ environment, release }) => tell('start', { environment, release }),
  captureException: (error, details) => tell('captureException', { error, ...details }),
  captureMessage: (message, details) => tell('captureMessage', { message, ...details }),
  addBreadcrumb: (note) => tell('addBreadcrumb', note),
  setUser: (user) => tell('setUser', user),
  setContext: (name, context) => tell('setContext', { name, context }),
  startTransaction: () => () => {},
};

import { errorReporter } from '../../platform/errorReporter';
import { withPlainErrors } from '../../platform/plainErrors';
import { POST, type Reply } from '../rest/client';
import { SessionEnded } from '../session';
import { generalLogger } from './loggers';

export class UnreachableCaseError extends Error {
  constructor(value: unknown, message = `Reached case that should be unreachable: ${String(value)}`) {
    super(message);
  }
}

export interface ErrorReportOptions {
  /** True when the user was kept from seeing the failure. */
  wasPrevented?: boolean;
  context?: Record<string, Record<string, unknown>>;
  tags?: Record<string, string>;
}

/**
 * Tells the error reporter and the service, but not that a session has ended: nothing is wrong then.
 * The result may be ignored: a failed report starts no further one.
 */
export const reportError = (
  message: string,
  data: { error?: unknown } & Record<string, unknown>,
  { wasPrevented, context: contexts, tags }: ErrorReportOptions = {},
): Promise<Reply> => {
  if (data.error instanceof SessionEnded) return Promise.resolve({});
  errorReporter.captureException(data.error, { contexts, tags });
  const report = POST('/error', { message, data: withPlainErrors(data), wasPrevented: Boolean(wasPrevented) });
  report.catch(() => {});
  return report;
};

/** Reports what should not have happened and goes on. */
export const throwErrorSafe = (error: unknown) => {
  if (error instanceof SessionEnded) return;
  try {
    generalLogger.error('"Safely" reporting error: ', error);
    void reportError(error instanceof Error ? error.message : String(error), { error });
  } catch {
    // Whatever is wrong with the error, the app goes on.
  }
};

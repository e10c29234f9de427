import { errorReporter } from '../../platform/errorReporter';
import { serializeErrors } from '../../utils/serializeErrors';
import { POST, type Reply } from '../rest/client';
import { SessionEnded } from '../session';
import { generalLogger } from './loggers';

export class UnreachableCaseError extends Error {
  constructor(value: unknown, message = `Reached case that should be unreachable: ${String(value)}`) {
    super(message);
  }
}

export interface ErrorReportOptions {
  /** True if the failure was hidden from the user. */
  wasPrevented?: boolean;
  context?: Record<string, Record<string, unknown>>;
  tags?: Record<string, string>;
}

/**
 * Sends an error to the error reporter and the service, except for ended sessions, which are normal. The result can be
 * ignored: a failed report isn't reported again.
 */
export const reportError = (
  message: string,
  data: { error?: unknown } & Record<string, unknown>,
  { wasPrevented, context: contexts, tags }: ErrorReportOptions = {},
): Promise<Reply> => {
  if (data.error instanceof SessionEnded) return Promise.resolve({});
  // Some callers report their error under another name.
  const error = data.error ?? Object.values(data).find((value) => value instanceof Error);
  errorReporter.captureException(error, { contexts, tags });
  const report = POST('/error', { message, data: serializeErrors(data), wasPrevented: Boolean(wasPrevented) });
  report.catch(() => {});
  return report;
};

/** Reports an unexpected error without throwing it. */
export const throwErrorSafe = (error: unknown) => {
  if (error instanceof SessionEnded) return;
  try {
    generalLogger.error('"Safely" reporting error: ', error);
    void reportError(error instanceof Error ? error.message : String(error), { error });
  } catch {
    // Reporting must never break the app, whatever the error contains.
  }
};

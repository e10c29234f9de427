// Tests wait for conditions, however busy the machine. Timeouts are only for things that never happen.
jest.setTimeout(120_000);

// A retry logs the test's name and first error.
jest.retryTimes(2, { logErrorsBeforeRetry: true });

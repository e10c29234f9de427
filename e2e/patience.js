// Tests wait for what they need, however busy the machine. A limit is only for what never comes.
jest.setTimeout(120_000);

// What fails once and then holds is told with its name and its error.
jest.retryTimes(2, { logErrorsBeforeRetry: true });

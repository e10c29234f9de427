const names = ['AbortError', 'MFACancelledError', 'Refusal', 'SessionEnded'];

/**
 * Whether an error only tells what people do every day: they leave before an answer comes, close a question, or type
 * what the service has to refuse. Nobody has to mend anything then.
 */
export const isEveryday = (error: unknown) => {
  try {
    return error instanceof Error && names.includes(error.name);
  } catch {
    return false;
  }
};

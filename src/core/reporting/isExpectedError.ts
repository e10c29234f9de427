const expected = ['AbortError', 'MFACancelledError', 'Refusal', 'SessionEnded'];

/** `core/graphql/links/report.ts` has already reported these. */
const reported = ['CombinedGraphQLErrors'];

/**
 * Whether an error can go unreported. Most of these are everyday events: the investor left early, closed a prompt or
 * entered something that the service refused.
 */
export const isExpectedError = (error: unknown) => {
  try {
    return error instanceof Error && [...expected, ...reported].includes(error.name);
  } catch {
    return false;
  }
};

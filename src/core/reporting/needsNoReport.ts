const everyday = ['AbortError', 'MFACancelledError', 'Refusal', 'SessionEnded'];

/** `core/graphql/links/report.ts` reports them as they come in, and spares refusals. */
const reported = ['CombinedGraphQLErrors'];

/**
 * Whether nobody has to hear of an error. Most of these tell what people do every day: they leave before an answer comes,
 * close a question, or type what the service has to refuse.
 */
export const needsNoReport = (error: unknown) => {
  try {
    return error instanceof Error && [...everyday, ...reported].includes(error.name);
  } catch {
    return false;
  }
};

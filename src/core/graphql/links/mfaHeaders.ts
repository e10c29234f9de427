import type { ApolloLink } from '@apollo/client';

const TOKEN = 'Velor-MFA-Token';
const CODE = 'Velor-MFA-Code';

/**
 * What was pasted may hold signs that no header takes: the request would fail before it is sent, and nobody would know
 * that nothing was done.
 */
export const mfaHeaders = (mfaToken: string, code: string) => ({
  [TOKEN]: mfaToken,
  [CODE]: code.replace(/[^\x20-\x7E]/g, ''),
});

/** Whether a request carries a one-time code, which must not be sent twice. */
export const carriesMFA = ({ headers }: Readonly<ApolloLink.OperationContext>) =>
  Boolean(headers?.[TOKEN] ?? headers?.[CODE]);

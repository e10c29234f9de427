import type { ApolloLink } from '@apollo/client';

const TOKEN = 'Velor-MFA-Token';
const CODE = 'Velor-MFA-Code';

export const mfaHeaders = (mfaToken: string, code: string) => ({ [TOKEN]: mfaToken, [CODE]: code });

/** Whether a request carries a one-time code, which must not be sent twice. */
export const carriesMFA = ({ headers }: Readonly<ApolloLink.OperationContext>) =>
  Boolean(headers?.[TOKEN] ?? headers?.[CODE]);

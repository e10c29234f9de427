import { jwtDecode } from 'jwt-decode';
import { useMemo } from 'react';

import type { MfaFormat } from '../../graphql/generated/schema';

/** What the app reads of a token. A token that still needs the second factor has `verifyMFA`. */
interface TokenClaims {
  userId?: string | null;
  verifyMFA?: { format: MfaFormat; phoneSuffix?: string | null } | null;
}

export type MFATokenClaims = TokenClaims & Required<Pick<TokenClaims, 'verifyMFA'>>;

/** Fails for a text that is no token. Nothing is verified here: the service does that. */
export const decodeToken = (token: string) => jwtDecode<TokenClaims>(token);

export const isMFAToken = (claims: TokenClaims): claims is MFATokenClaims => 'verifyMFA' in claims;

export const isUserToken = (claims: TokenClaims) => 'userId' in claims;

const decodeMFAToken = (token: string) => {
  try {
    const claims = decodeToken(token);
    return isMFAToken(claims) ? claims : undefined;
  } catch {
    return undefined;
  }
};

export const useDecodedMFAToken = (token?: string | null) =>
  useMemo(() => (token ? decodeMFAToken(token) : undefined), [token]);

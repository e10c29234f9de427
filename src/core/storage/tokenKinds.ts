import { jwtDecode } from 'jwt-decode';
import { useMemo } from 'react';

import type { MfaFormat } from '../../graphql/generated/schema';

/** Token claims that the app reads. `verifyMFA` marks a token that still needs its second factor. */
interface TokenClaims {
  userId?: string | null;
  verifyMFA?: { format: MfaFormat; phoneSuffix?: string | null } | null;
}

export type MFATokenClaims = TokenClaims & Required<Pick<TokenClaims, 'verifyMFA'>>;

/** Throws if the text is no token. Doesn't verify the signature: the service does. */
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

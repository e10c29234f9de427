import type { MFATokenClaims } from '../../../core/storage/tokenKinds';

/** Creates a token that requires the given second factor. */
export const makeMFAToken = (verifyMFA: MFATokenClaims['verifyMFA'] | object, nonce = 0) =>
  `e30.${btoa(JSON.stringify({ verifyMFA, nonce }))}.x`;

import type { MFATokenClaims } from '../../../core/storage/tokenKinds';

/** A token that still needs this second factor. */
export const makeMFAToken = (verifyMFA: MFATokenClaims['verifyMFA'] | object, nonce = 0) =>
  `e30.${btoa(JSON.stringify({ verifyMFA, nonce }))}.x`;

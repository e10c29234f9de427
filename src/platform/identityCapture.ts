import type { CaptureIdentity } from './identityCapture.types';

/** The vendor's kit needs a contract. A build that has one connects it here. */
export const captureIdentity: CaptureIdentity = (_key, _configuration, _onSuccess, onError) =>
  onError(new Error('This build has no kit for capturing identity documents'));

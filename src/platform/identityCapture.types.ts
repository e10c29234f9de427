/** Result of the capture: base64 images, any of which may be missing. */
export interface CapturedIdentity {
  docUUID: string;
  capturedImages: Partial<Record<'lic_front' | 'lic_back' | 'selfie' | 'passport', string>>;
}

/** Captures an identity document. Calls exactly one of the two callbacks. */
export type CaptureIdentity = (
  publicKey: string,
  /** JSON. */
  configuration: string,
  onSuccess: (captured: CapturedIdentity) => void,
  onError: (error: unknown) => void,
) => void;

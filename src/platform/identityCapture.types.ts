/** What the kit hands back: pictures as base64 texts, any of which may be missing. */
export interface CapturedIdentity {
  docUUID: string;
  capturedImages: Partial<Record<'lic_front' | 'lic_back' | 'selfie' | 'passport', string>>;
}

/** Leads through the capture of a document. Exactly one of the two callbacks ends it. */
export type CaptureIdentity = (
  publicKey: string,
  /** A record as JSON text. */
  configuration: string,
  onSuccess: (captured: CapturedIdentity) => void,
  onError: (error: unknown) => void,
) => void;

import { type ExpoConfig } from 'expo/config';
import { requireOptionalNativeModule } from 'expo';

type Constants = { manifest?: ExpoConfig | string | null };

/** What `app.config.ts` gave this build, whatever code it runs now. */
export const builtInConfig = (): ExpoConfig | null => {
  const manifest = requireOptionalNativeModule<Constants>('ExponentConstants')?.manifest ?? null;
  return typeof manifest === 'string' ? (JSON.parse(manifest) as ExpoConfig) : manifest;
};

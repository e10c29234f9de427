import { requireOptionalNativeModule } from 'expo';
import { type ExpoConfig } from 'expo/config';

type Constants = { manifest?: ExpoConfig | string | null };

/** Configuration built into this app, even if it runs newer code from an update. */
export const builtInConfig = (): ExpoConfig | null => {
  const manifest = requireOptionalNativeModule<Constants>('ExponentConstants')?.manifest ?? null;
  return typeof manifest === 'string' ? (JSON.parse(manifest) as ExpoConfig) : manifest;
};

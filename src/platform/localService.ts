import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

// On a real phone, the development server's address is that of the loaded code. A bundle inside the app has a file
// address.
const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
const host = /^https?:\/\/([^/:]+|\[[^\]]+\])/.exec(script ?? '')?.[1] ?? 'localhost';

/** Addresses of the local service during development. */
export const localService = {
  api: `http://${host}:3000`,
  webClient: `http://${host}:3003`,
};

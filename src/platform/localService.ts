import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

// A real phone finds the developer's machine where its code comes from. A bundle inside the app has a file's address.
const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
const host = /^https?:\/\/([^/:]+|\[[^\]]+\])/.exec(script ?? '')?.[1] ?? 'localhost';

/** Where the local service answers during development. */
export const localService = {
  api: `http://${host}:3000`,
  webClient: `http://${host}:3003`,
};

import { transformFileSync } from '@babel/core';

const module = transformFileSync('src/platform/secureStorage.web.ts', {
  configFile: false,
  presets: ['@babel/preset-typescript'],
})?.code;

/** Script for `page.evaluate` that runs the given code with the app's `secureStorage`. */
export const withSecureStorage = (code: string) => `(async () => {
  const { secureStorage } = await import(URL.createObjectURL(new Blob([${JSON.stringify(module)}], { type: 'text/javascript' })));
  ${code}
})()`;

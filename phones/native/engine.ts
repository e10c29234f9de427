import process from 'node:process';
import { runInNewContext } from 'node:vm';

import { missingBuiltIns, removeBuiltIns } from '../missingBuiltIns.js';
import { reportFault } from './outside.ts';

const languageOwn: string[] = runInNewContext('Object.getOwnPropertyNames(globalThis)');
/** Globals of the phones' engine that aren't part of the language. */
const otherGlobals = ['atob', 'btoa', 'TextEncoder', 'TextDecoder'];

const describe = (error: unknown) => String((error as Error)?.stack ?? error);

/** Reduces Node's globals to those of the phones' engine. Node modules loaded before keep working. */
export const removeNodeGlobals = () => {
  process.on('uncaughtException', (error) => reportFault(`Thrown: ${describe(error)}`));
  process.on('unhandledRejection', (error) => reportFault(`Rejected, and nobody caught it: ${describe(error)}`));
  // React Native provides its own console.
  const kept = new Set([...languageOwn.filter((name) => name !== 'console'), ...otherGlobals]);
  removeBuiltIns(Object.getOwnPropertyNames(globalThis).filter((name) => !kept.has(name)));
  removeBuiltIns(missingBuiltIns);
};

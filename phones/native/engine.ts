import process from 'node:process';
import { runInNewContext } from 'node:vm';

import { missingBuiltIns, removeBuiltIns } from '../missingBuiltIns.js';
import { tellFault } from './outside.ts';

const languageOwn: string[] = runInNewContext('Object.getOwnPropertyNames(globalThis)');
/** What the phones' engine has beside the language. */
const besides = ['atob', 'btoa', 'TextEncoder', 'TextDecoder'];

const describe = (error: unknown) => String((error as Error)?.stack ?? error);

/** Makes of Node's engine the phone's. Modules of Node that are loaded before it keep what they need. */
export const becomePhone = () => {
  process.on('uncaughtException', (error) => tellFault(`Thrown: ${describe(error)}`));
  process.on('unhandledRejection', (error) => tellFault(`Rejected, and nobody caught it: ${describe(error)}`));
  // The console is React Native's own.
  const kept = new Set([...languageOwn.filter((name) => name !== 'console'), ...besides]);
  removeBuiltIns(Object.getOwnPropertyNames(globalThis).filter((name) => !kept.has(name)));
  removeBuiltIns(missingBuiltIns);
};

import { globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import type { Os } from '../phones/build/types.ts';
import type { Start } from '../phones/native/outside.ts';

export const FOLDER = 'dist/monkey';

const PLACE = 'write(logLevel, message, values) {';
const EAR = "if (logLevel === 'error') globalThis.tellNote(this.config.name, message, values);";

export type App = Pick<Start, 'os' | 'code' | 'build'>;

/** The app tells what it notes for its reports, which only a release in people's hands sends. */
export const prepareApp = (os: Os): App => {
  const code = readFileSync(globSync(`dist/phones-plain/_expo/static/js/${os}/*.js`)[0]!, 'utf8');
  if (!code.includes(PLACE)) throw new Error('The place where the app notes errors (Logger.ts) looks different now');
  mkdirSync(FOLDER, { recursive: true });
  const file = `${FOLDER}/${os}.js`;
  writeFileSync(file, code.replace(PLACE, `${PLACE} ${EAR}`));
  return { os, code: file, build: JSON.parse(readFileSync(`dist/phone-builds/${os}.json`, 'utf8')) };
};

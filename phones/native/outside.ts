import { parentPort, workerData } from 'node:worker_threads';

import type { Build, Os } from '../build/types.ts';
import { connect } from '../calls.ts';
import type { World } from '../phone.ts';

type Texts = Record<string, string>;

/** Data stored on the phone, possibly by earlier starts of the app. */
interface StoredData {
  /** Unencrypted texts. */
  storage: Texts;
  secrets: Texts;
  cookies: Texts;
  /** Files of the app by address. */
  files: Texts;
}

/** Initial state of a phone. */
export interface Start {
  os: Os;
  build: Build;
  /** Path of the app's code. */
  code: string;
  /** Clock time in milliseconds. */
  now: number;
  /** Link that opens the app. */
  link: string | null;
  isOnline: boolean;
  stored: StoredData;
}

export const start = workerData as Start;
export const isIos = start.os === 'ios';

const exposed = {};
export const world = connect<World>(parentPort!, exposed);

/** Makes functions available to the test. */
export const exposeToTest = (functions: Record<string, (...args: any[]) => unknown>) =>
  void Object.assign(exposed, functions);

const reported = new Set<string>();

/** Reports a fault, which makes the test fail. Skips repeated ones. */
export const reportFault = (fault: string) => {
  if (!reported.has(fault)) void world.reportFault(fault);
  reported.add(fault);
};

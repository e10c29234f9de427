import { parentPort, workerData } from 'node:worker_threads';

import type { Build, Os } from '../build/types.ts';
import { connect } from '../calls.ts';
import type { World } from '../phone.ts';

type Texts = Record<string, string>;

/** What lies on the phone, also from earlier starts of the app. */
interface Kept {
  /** Plain texts. */
  storage: Texts;
  secrets: Texts;
  cookies: Texts;
  /** The app's own, by their address. */
  files: Texts;
}

/** What a phone is started with. */
export interface Start {
  os: Os;
  build: Build;
  /** The file with the app's code. */
  code: string;
  /** What its clock shows, in milliseconds. */
  now: number;
  /** The link that opens the app. */
  link: string | null;
  isOnline: boolean;
  kept: Kept;
}

export const start = workerData as Start;
export const isIos = start.os === 'ios';

const offered = {};
export const world = connect<World>(parentPort!, offered);

/** Lets the test call these. */
export const offer = (functions: Record<string, (...args: any[]) => unknown>) => void Object.assign(offered, functions);

const told = new Set<string>();

/** What makes a road fail. The same thing is told once. */
export const tellFault = (fault: string) => {
  if (!told.has(fault)) void world.tellFault(fault);
  told.add(fault);
};

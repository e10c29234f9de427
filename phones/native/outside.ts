import { parentPort, workerData } from 'node:worker_threads';

import type { Build, Os } from '../build/types.ts';
import { connect } from '../calls.ts';
import type { World } from '../phone.ts';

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
  /** What the app has kept from earlier starts. */
  kept: { storage: Record<string, string>; secrets: Record<string, string> };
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

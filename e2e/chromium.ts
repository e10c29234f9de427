import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

import { chromium, type LaunchOptions } from 'playwright-core';

import { unpackChromium } from './packagedChromium.ts';

// Disables requests to the browser vendor. They slow down the first page where those servers can't be reached.
const disabled = ['background-networking', 'component-update', 'quic', 'sync'].map((name) => `--disable-${name}`);
// Opens the app as another device does: only localhost and https have all the browser's functions.
const args = [...disabled, '--host-resolver-rules=MAP other-device.test 127.0.0.1'];

/** Possible browsers, best first. */
function* findChromium(): Generator<LaunchOptions> {
  const installed = spawnSync('which', ['chromium'], { encoding: 'utf8' }).stdout?.trim();
  if (installed) yield { executablePath: installed };
  yield { channel: 'chrome' };
  yield { channel: 'msedge' };
  if (process.platform !== 'linux') return;
  const folder = unpackChromium();
  const env = { ...process.env, LD_LIBRARY_PATH: join(folder, 'lib'), XDG_DATA_HOME: folder };
  yield { executablePath: join(folder, 'chromium'), env };
}

export const launchChromium = async () => {
  const { CHROMIUM_PATH } = process.env;
  if (CHROMIUM_PATH) return chromium.launch({ executablePath: CHROMIUM_PATH, args });
  let cause: unknown;
  for (const found of findChromium()) {
    try {
      return await chromium.launch({ ...found, args });
    } catch (error) {
      cause = error;
    }
  }
  throw new Error('No browser starts here. Install Chromium or Chrome, or name one in CHROMIUM_PATH.', { cause });
};

export const phone = { width: 390, height: 844 };

import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';

// Without these Chromium calls its maker's servers, which slows the first page where they can't be reached.
const quiet = ['background-networking', 'component-update', 'quic', 'sync'].map((name) => `--disable-${name}`);

export const findChromium = () => process.env.CHROMIUM_PATH ?? String(spawnSync('which', ['chromium']).stdout).trim();

export const launchChromium = () => chromium.launch({ executablePath: findChromium(), args: quiet });

export const phone = { width: 390, height: 844 };

import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import type { DemoInvestor } from './demoInvestor.ts';

const folder = join(process.cwd(), 'service/investors/');
const load = createRequire(folder);

/** Every file of the folder: whoever adds one has nothing else to change. */
export const demoInvestors: DemoInvestor[] = readdirSync(folder)
  .filter((file) => file.endsWith('.ts'))
  .sort()
  .map((file) => load(join(folder, file)).investor);

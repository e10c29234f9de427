import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join } from 'node:path';

import type { Area } from './area.ts';

const folder = join(process.cwd(), 'service/areas/');
const load = createRequire(folder);

/**
 * Every file of the folder exports the area of its own name, with its resolvers and routes: whoever adds one has nothing
 * else to change. A field or a route has one owner.
 */
export const areas: Area[] = readdirSync(folder)
  .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
  .sort()
  .map((file) => {
    const area = load(join(folder, file))[basename(file, '.ts')];
    if (!area) throw new Error(`service/areas/${file} has to export its area as "${basename(file, '.ts')}"`);
    return area;
  });

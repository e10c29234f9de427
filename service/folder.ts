import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/** What the files of a folder export, by their names: whoever adds one has no list to extend. */
export const modulesIn = (folder: string): [name: string, exported: Record<string, unknown>][] => {
  const path = join(process.cwd(), 'service', folder, '/');
  const load = createRequire(path);
  return readdirSync(path)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .sort()
    .map((file) => [file.slice(0, -'.ts'.length), load(join(path, file))]);
};

import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/** Loads all modules of a folder by file name, so that a new file needs no registration. */
export const modulesIn = (folder: string): [name: string, exported: Record<string, unknown>][] => {
  const path = join(process.cwd(), 'service', folder, '/');
  const load = createRequire(path);
  return readdirSync(path)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .sort()
    .map((file) => [file.slice(0, -'.ts'.length), load(join(path, file))]);
};

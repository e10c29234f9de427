import { existsSync, readFileSync } from 'node:fs';
import { readdirSync } from 'node:fs';
import { extname, join } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** The built browser app. Every path that is no file of it is a page of it. */
export const createBrowserApp = (folder = 'dist/web') => {
  const files = new Set(
    existsSync(folder) ? readdirSync(folder, { encoding: 'utf8', recursive: true }).map((path) => `/${path}`) : [],
  );
  return (path: string) => {
    const file = extname(path) && files.has(path) ? path : '/index.html';
    if (!files.has(file)) return undefined;
    return { type: TYPES[extname(file)] ?? 'application/octet-stream', body: readFileSync(join(folder, file)) };
  };
};

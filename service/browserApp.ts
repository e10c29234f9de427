import { existsSync, readdirSync, readFileSync } from 'node:fs';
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

/** Serves the built browser app. Paths without a file get its start page. */
export const createBrowserApp = (folder = 'dist/web') => {
  const list = () =>
    new Set(
      existsSync(folder) ? readdirSync(folder, { encoding: 'utf8', recursive: true }).map((path) => `/${path}`) : [],
    );
  let files = list();
  return (path: string) => {
    // The app may have been rebuilt since.
    if (extname(path) && !files.has(path)) files = list();
    const file = extname(path) && files.has(path) ? path : '/index.html';
    const place = join(folder, file);
    if (!files.has(file) || !existsSync(place)) return undefined;
    return { type: TYPES[extname(file)] ?? 'application/octet-stream', body: readFileSync(place) };
  };
};

import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';

const PACKAGE = 'node_modules/@sparticuz/chromium';

const unpackTo = (folder: string) => {
  for (const name of readdirSync(`${PACKAGE}/bin`)) {
    const unpacked = brotliDecompressSync(readFileSync(`${PACKAGE}/bin/${name}`));
    if (name.endsWith('.tar.br')) execFileSync('tar', ['-xf', '-', '-C', folder], { input: unpacked });
    else writeFileSync(join(folder, name.replace('.br', '')), unpacked, { mode: 0o755 });
  }
};

/** Unpacks the Chromium for Linux from a package, with libraries and fonts for machines without them. */
export const unpackChromium = () => {
  const { version } = JSON.parse(readFileSync(`${PACKAGE}/package.json`, 'utf8'));
  const folder = join(tmpdir(), `chromium-${version}`);
  if (!existsSync(folder)) {
    // Parallel starts must find either all files or none.
    const begun = mkdtempSync(`${folder}-`);
    unpackTo(begun);
    try {
      renameSync(begun, folder);
    } catch {
      rmSync(begun, { recursive: true });
    }
  }
  return folder;
};

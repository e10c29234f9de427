import { readFileSync, writeFileSync } from 'node:fs';

import { releaseFor } from '../phones/release.ts';
import { describe, type KeptFinding } from './findings.ts';
import { createMemory } from './memory.ts';
import type { Done, Screen } from './screen.ts';
import { walk } from './walk.ts';

/** Finds the fewest of the last steps that reproduce a finding. */
const shrink = async (steps: Done[], happens: (steps: Done[]) => Promise<boolean>) => {
  for (const count of [3, 6, 12, 25, 50, 100, steps.length]) {
    let left = steps.slice(-count);
    if (!(await happens(left))) continue;
    for (let place = left.length - 2; place >= 0 && left.length <= 50; place--) {
      const fewer = left.toSpliced(place, 1);
      if (await happens(fewer)) left = fewer;
    }
    return left;
  }
  return undefined;
};

/** Repeats a saved finding, and reduces its file to the necessary steps. */
export const replay = async (file: string) => {
  const kept = JSON.parse(readFileSync(file, 'utf8')) as KeptFinding;
  const { what, life } = kept;
  const app = releaseFor(life.os);
  const memory = createMemory('');
  const repeat = (acts: Done[], tell?: (act: Done, next: Screen) => void) => walk(life, { app, memory, acts, tell });
  const happens = async (acts: Done[]) => (await repeat(acts)).findings.some((found) => found.what === what);

  const acts = what ? await shrink(kept.acts, happens) : kept.acts;
  if (!acts) return console.log(`It did not happen again: ${what}`);
  const { findings } = await repeat(acts, (act, { page, texts }) => {
    console.log(`${describe(act)}\n    → ${page}: ${texts.join(' | ').slice(0, 600)}`);
  });
  for (const found of findings) console.log(`\nFOUND ${found.what}\n${found.more}`);
  writeFileSync(file, JSON.stringify({ ...kept, acts: acts.map((act) => ({ ...act, notes: [] })) }));
};

import { readFileSync, writeFileSync } from 'node:fs';

import { releaseFor } from '../phones/release.ts';
import { describe, type SavedFinding } from './findings.ts';
import { createMemory } from './memory.ts';
import type { CompletedStep, Screen } from './screen.ts';
import { walk } from './walk.ts';

/** Finds the fewest of the last steps that reproduce a finding. */
const shrink = async (steps: CompletedStep[], happens: (steps: CompletedStep[]) => Promise<boolean>) => {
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
  const kept = JSON.parse(readFileSync(file, 'utf8')) as SavedFinding;
  const { what, setup } = kept;
  const app = releaseFor(setup.os);
  const memory = createMemory('');
  const repeat = (steps: CompletedStep[], onStep?: (step: CompletedStep, next: Screen) => void) =>
    walk(setup, { app, memory, steps, onStep });
  const happens = async (steps: CompletedStep[]) => (await repeat(steps)).findings.some((found) => found.what === what);

  const steps = what ? await shrink(kept.steps, happens) : kept.steps;
  if (!steps) return console.log(`It did not happen again: ${what}`);
  const { findings } = await repeat(steps, (step, { page, texts }) => {
    console.log(`${describe(step)}\n    → ${page}: ${texts.join(' | ').slice(0, 600)}`);
  });
  for (const found of findings) console.log(`\nFOUND ${found.what}\n${found.more}`);
  writeFileSync(file, JSON.stringify({ ...kept, steps: steps.map((step) => ({ ...step, notes: [] })) }));
};

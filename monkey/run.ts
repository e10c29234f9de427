import { mkdirSync, writeFileSync } from 'node:fs';

import type { Os } from '../phones/build/types.ts';
import { releaseFor } from '../phones/release.ts';
import { demoInvestors } from '../service/world/demoInvestors.ts';
import { describe, type SavedFinding, type WalkSetup } from './findings.ts';
import { createMemory } from './memory.ts';
import { createRandom } from './random.ts';
import { startingPoints } from './startingPoints.ts';
import { walk } from './walk.ts';

const FOLDER = 'dist/monkey';

interface Options {
  seed: string;
  minutes: string;
  /** Number of steps per walk, without those to its starting point. */
  steps: string;
  /** Restricts the walks to one investor. */
  investor?: string;
  /** "fair" or "foul". Default: alternates. */
  weather?: string;
}

/** Starts walks until the time is over, and reports the findings. */
export const run = async (os: Os, { seed, minutes, steps: maxSteps, investor: only, weather }: Options) => {
  const end = Date.now() + Number(minutes) * 60_000;
  const app = releaseFor(os);
  const memory = createMemory(`${FOLDER}/${os}.json`);
  mkdirSync(`${FOLDER}/found`, { recursive: true });
  const found = new Map<string, number>();
  const ways = new Map<string, number>();
  const add = (counts: Map<string, number>, what: string) => counts.set(what, (counts.get(what) ?? 0) + 1).get(what);
  let all: string[] = [];
  let totalSteps = 0;

  const open = startingPoints.filter(({ investor }) => !only || investor === only);
  for (let count = 0; Date.now() < end; count++) {
    const random = createRandom(`${seed}.${count}`);
    const chosen = memory.takeLeast(
      'startingPoints',
      open.map(({ name }) => name),
      random,
    );
    const { name, investor, goToStart } = open.find((each) => each.name === chosen)!;
    const setup: WalkSetup = {
      os,
      seed: `${seed}.${count}`,
      investor: investor ?? random.pick(demoInvestors).person.email,
      isOut: !investor,
      pin: !goToStart && random.is(0.3) ? '2468' : undefined,
      isFoul: weather ? weather === 'foul' : random.is(0.35),
    };
    const mayGoOn = (taken: number) => taken < Number(maxSteps) && Date.now() < end;
    const reportWay = (way: string) => void add(ways, way);
    const { findings, steps, lost, pages } = await walk(setup, { app, memory, goToStart, mayGoOn, reportWay });
    if (pages.length) all = pages;
    totalSteps += steps.length;
    memory.save();
    for (const { what, more, at } of findings) {
      if (add(found, what)! > 1) continue;
      const file = `${FOLDER}/found/${os}-${setup.seed}-${found.size}.json`;
      const kept: SavedFinding = { what, setup, steps: steps.slice(0, at) };
      writeFileSync(file, JSON.stringify(kept));
      const last = kept.steps.slice(-20).map(describe).join('\n');
      console.log(`\nFOUND ${what}\n${more}\n${last}\n  npm run monkey -- --again ${file}\n`);
    }
    const reached = all.filter((page) => memory.reached().has(page)).length;
    const about = [name, setup.isFoul && 'foul weather', lost && `lost: ${lost}`].filter(Boolean).join(', ');
    console.log(`${about}: ${steps.length} steps, ${totalSteps} in all, ${reached} of ${all.length} pages`);
  }

  const list = (counts: Map<string, number>) =>
    [...counts].map(([what, times]) => `\n  ${times} × ${what}`).join('') || ' nothing';
  console.log(`\nNever reached: ${all.filter((page) => !memory.reached().has(page)).join(', ')}`);
  console.log(`\nMoney moved by${list(ways)}\n\nFound${list(found)}`);
};

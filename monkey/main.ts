// Uses the app at random on phones without a screen, and says what breaks: see docs/tools.md.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';

import type { Os } from '../phones/build/types.ts';
import { demoInvestors } from '../service/world/demoInvestors.ts';
import { FOLDER, prepareApp } from './app.ts';
import { beginnings } from './beginnings.ts';
import { chance } from './chance.ts';
import { createMemory } from './memory.ts';
import type { Done, Screen } from './screen.ts';
import { shrink } from './shrink.ts';
import { type Life, walk } from './walk.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    minutes: { type: 'string', default: '5' },
    seed: { type: 'string', default: String(Date.now()) },
    investor: { type: 'string' },
    weather: { type: 'string' },
    steps: { type: 'string', default: '60' },
    again: { type: 'string' },
  },
});

const describe = ({ does, name, text, page, notes }: Done) => {
  const what = `${does}${name ? ` "${name}"` : ''}${text === undefined ? '' : `: ${text}`}`;
  return [`  ${page.padEnd(34)} ${what}`, ...notes.map((note) => `      ${note}`)].join('\n');
};

/** A finding as it is kept: enough to walk it again. */
interface Kept {
  what?: string;
  life: Life;
  acts: Done[];
}

const walkAgain = async (file: string) => {
  const kept = JSON.parse(readFileSync(file, 'utf8')) as Kept;
  const { what, life } = kept;
  const app = prepareApp(life.os);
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

const wander = async (os: Os) => {
  const { seed, minutes, weather } = values;
  const end = Date.now() + Number(minutes) * 60_000;
  const app = prepareApp(os);
  const memory = createMemory(`${FOLDER}/${os}.json`);
  mkdirSync(`${FOLDER}/found`, { recursive: true });
  const found = new Map<string, number>();
  const ways = new Map<string, number>();
  const add = (counts: Map<string, number>, what: string) => counts.set(what, (counts.get(what) ?? 0) + 1).get(what);
  let all: string[] = [];
  let steps = 0;

  const open = beginnings.filter(({ investor }) => !values.investor || investor === values.investor);
  for (let count = 0; Date.now() < end; count++) {
    const luck = chance(`${seed}.${count}`);
    const chosen = memory.takeLeast(
      'beginnings',
      open.map(({ name }) => name),
      luck,
    );
    const { name, investor, lead } = open.find((each) => each.name === chosen)!;
    const life: Life = {
      os,
      seed: `${seed}.${count}`,
      investor: investor ?? luck.pick(demoInvestors).person.email,
      isOut: !investor,
      pin: !lead && luck.is(0.3) ? '2468' : undefined,
      isFoul: weather ? weather === 'foul' : luck.is(0.35),
    };
    const mayGoOn = (taken: number) => taken < Number(values.steps) && Date.now() < end;
    const tellWay = (way: string) => void add(ways, way);
    const { findings, acts, lost, pages } = await walk(life, { app, memory, lead, mayGoOn, tellWay });
    if (pages.length) all = pages;
    steps += acts.length;
    memory.keep();
    for (const { what, more, at } of findings) {
      if (add(found, what)! > 1) continue;
      const file = `${FOLDER}/found/${os}-${life.seed}-${found.size}.json`;
      const kept: Kept = { what, life, acts: acts.slice(0, at) };
      writeFileSync(file, JSON.stringify(kept));
      const last = kept.acts.slice(-20).map(describe).join('\n');
      console.log(`\nFOUND ${what}\n${more}\n${last}\n  npm run monkey -- --again ${file}\n`);
    }
    const reached = all.filter((page) => memory.reached().has(page)).length;
    const about = [name, life.isFoul && 'foul weather', lost && `lost: ${lost}`].filter(Boolean).join(', ');
    console.log(`${about}: ${acts.length} steps, ${steps} in all, ${reached} of ${all.length} pages`);
  }

  const list = (counts: Map<string, number>) => [...counts].map(([what, times]) => `\n  ${times} × ${what}`).join('');
  console.log(`\nNever reached: ${all.filter((page) => !memory.reached().has(page)).join(', ')}`);
  console.log(`\nMoney moved by${list(ways)}\n\nFound${list(found)}`);
};

if (values.again) await walkAgain(values.again);
else await wander(positionals[0] === 'android' ? 'android' : 'ios');
process.exit();

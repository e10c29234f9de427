import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import type { Chance } from './chance.ts';
import type { Act, Screen } from './screen.ts';

interface Known {
  times: number;
  /** Pages that it has led to. */
  leads: Set<string>;
}

/** Ignores amounts and dates in a button's name, so that it stays the same button. */
const keyOf = ({ does, name = '' }: Pick<Act, 'does' | 'name'>) =>
  `${does} ${name.replace(/[\d,.]+/g, '0').slice(0, 50)}`;

/** Remembers across all walks how often each thing was used, and where it led. */
export const createMemory = (file: string) => {
  const pages = new Map<string, { worth: number; things: Map<string, Known> }>();
  const pageOf = (name: string) => {
    const page = pages.get(name) ?? { worth: 1, things: new Map() };
    pages.set(name, page);
    return page;
  };
  const thingOf = (page: string, thing: Pick<Act, 'does' | 'name'>) => {
    const { things } = pageOf(page);
    const known = things.get(keyOf(thing)) ?? { times: 0, leads: new Set() };
    things.set(keyOf(thing), known);
    return known;
  };

  /**
   * Value of a thing from 0 to 1: rarely used ones are worth more. Things that lead to valuable pages keep most of
   * their value, otherwise walks would stay close to the home page.
   */
  const worthOfThing = ({ times, leads }: Known) => {
    const beyond = Math.max(0, ...[...leads].map((name) => pageOf(name).worth));
    return Math.max(1 / (1 + times), (0.85 * beyond) / (1 + times / 200));
  };
  const weigh = () => {
    for (let round = 0; round < 5; round++) {
      for (const page of pages.values()) page.worth = Math.max(0, ...[...page.things.values()].map(worthOfThing));
    }
  };

  let count = 0;
  const learn = (before: Screen, act: Act, next: Screen) => {
    if (act.does !== 'link') {
      const thing = thingOf(before.page, act);
      thing.times++;
      if (next.page !== before.page) thing.leads.add(next.page);
    }
    for (const each of next.things) if (!each.isOff) thingOf(next.page, each);
    if (++count % 25 === 0) weigh();
  };

  type KeptPages = [page: string, things: [key: string, times: number, leads: string[]][]][];
  if (existsSync(file)) {
    for (const [page, things] of JSON.parse(readFileSync(file, 'utf8')) as KeptPages) {
      for (const [key, times, leads] of things) pageOf(page).things.set(key, { times, leads: new Set(leads) });
    }
    weigh();
  }
  const keep = () => {
    const kept: KeptPages = [...pages].map(([page, { things }]) => [
      page,
      [...things].map(([key, { times, leads }]) => [key, times, [...leads]]),
    ]);
    writeFileSync(file, JSON.stringify(kept));
  };

  return {
    learn,
    keep,
    worthOf: (page: string, thing: Pick<Act, 'does' | 'name'>) => worthOfThing(thingOf(page, thing)),
    /** Picks the link or starting point that was used least. */
    takeLeast: (kind: 'links' | 'beginnings', names: string[], luck: Chance) => {
      const known = names.map((name) => ({ name, thing: thingOf(kind, { does: 'link', name }), lot: luck.random() }));
      const { name, thing } = known.reduce((least, each) =>
        each.thing.times + each.lot < least.thing.times + least.lot ? each : least,
      );
      thing.times++;
      return name;
    },
    /** Visited pages, without details after a colon, such as the name of a modal. */
    reached: () => new Set([...pages.keys()].map((name) => name.split(':')[0]!)),
  };
};

export type Memory = ReturnType<typeof createMemory>;

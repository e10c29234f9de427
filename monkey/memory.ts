import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import type { Random } from './random.ts';
import type { Step, Screen } from './screen.ts';

interface Usage {
  times: number;
  /** Pages that it has led to. */
  leads: Set<string>;
}

/** Ignores amounts and dates in a button's name, so that it stays the same button. */
const keyOf = ({ does, name = '' }: Pick<Step, 'does' | 'name'>) =>
  `${does} ${name.replace(/[\d,.]+/g, '0').slice(0, 50)}`;

/** Remembers across all walks how often each control, link and starting point was used, and where it led. */
export const createMemory = (file: string) => {
  const pages = new Map<string, { worth: number; controls: Map<string, Usage> }>();
  const pageOf = (name: string) => {
    const page = pages.get(name) ?? { worth: 1, controls: new Map() };
    pages.set(name, page);
    return page;
  };
  const controlOf = (page: string, control: Pick<Step, 'does' | 'name'>) => {
    const { controls } = pageOf(page);
    const known = controls.get(keyOf(control)) ?? { times: 0, leads: new Set() };
    controls.set(keyOf(control), known);
    return known;
  };

  /**
   * Value of a control from 0 to 1: rarely used ones are worth more. Controls that lead to valuable pages keep most of
   * their value, otherwise walks would stay close to the home page.
   */
  const worthOfControl = ({ times, leads }: Usage) => {
    const beyond = Math.max(0, ...[...leads].map((name) => pageOf(name).worth));
    return Math.max(1 / (1 + times), (0.85 * beyond) / (1 + times / 200));
  };
  const weigh = () => {
    for (let round = 0; round < 5; round++) {
      for (const page of pages.values()) page.worth = Math.max(0, ...[...page.controls.values()].map(worthOfControl));
    }
  };

  let count = 0;
  const learn = (before: Screen, step: Step, next: Screen) => {
    if (step.does !== 'link') {
      const control = controlOf(before.page, step);
      control.times++;
      if (next.page !== before.page) control.leads.add(next.page);
    }
    for (const each of next.controls) if (!each.isOff) controlOf(next.page, each);
    if (++count % 25 === 0) weigh();
  };

  type SavedPages = [page: string, controls: [key: string, times: number, leads: string[]][]][];
  if (existsSync(file)) {
    for (const [page, controls] of JSON.parse(readFileSync(file, 'utf8')) as SavedPages) {
      for (const [key, times, leads] of controls) pageOf(page).controls.set(key, { times, leads: new Set(leads) });
    }
    weigh();
  }
  const save = () => {
    const kept: SavedPages = [...pages].map(([page, { controls }]) => [
      page,
      [...controls].map(([key, { times, leads }]) => [key, times, [...leads]]),
    ]);
    writeFileSync(file, JSON.stringify(kept));
  };

  return {
    learn,
    save,
    worthOf: (page: string, control: Pick<Step, 'does' | 'name'>) => worthOfControl(controlOf(page, control)),
    /** Picks the link or starting point that was used least. */
    takeLeast: (kind: 'links' | 'startingPoints', names: string[], random: Random) => {
      const known = names.map((name) => ({
        name,
        control: controlOf(kind, { does: 'link', name }),
        tieBreaker: random.next(),
      }));
      const { name, control } = known.reduce((least, each) =>
        each.control.times + each.tieBreaker < least.control.times + least.tieBreaker ? each : least,
      );
      control.times++;
      return name;
    },
    /** Visited pages, without details after a colon, such as the name of a modal. */
    reached: () => new Set([...pages.keys()].map((name) => name.split(':')[0]!)),
  };
};

export type Memory = ReturnType<typeof createMemory>;

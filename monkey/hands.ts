import type { Hands } from '../e2e/roads.ts';
import type { Act, Screen, Thing } from './screen.ts';

interface Options {
  look: () => Screen;
  take: (act: Act) => Promise<void>;
  /** Looks again a little later. */
  wait: () => Promise<unknown>;
}

/** What a road wants is not there: mostly a text has changed. */
class Lost extends Error {}

export const whyLost = (error: unknown) => {
  if (error instanceof Lost) return error.message;
  throw error;
};

/** Those of the project's roads, for the way to where a walk begins. */
export const createHands = ({ look, take, wait }: Options): Hands => {
  const reach = async (wanted: string | RegExp, fits: (thing: Thing) => boolean, text?: string) => {
    for (let times = 0; times < 12; times++) {
      const open = look().things.filter(({ isOff }) => !isOff);
      const thing = open.findLast(fits);
      if (thing) {
        const { does, name } = thing;
        const nth = open.filter((each) => each.does === does && each.name === name).indexOf(thing);
        return take({ does, name, nth, text, wait: 1200, isPatient: true });
      }
      await wait();
    }
    throw new Lost(`no ${wanted} on ${look().page}`);
  };
  const isNamed = (name: string, wanted: string | RegExp) =>
    typeof wanted === 'string' ? name === wanted : wanted.test(name);
  return {
    press: (wanted) => reach(wanted, ({ does, name }) => does === 'press' && isNamed(name, wanted)),
    type: (field, text) => reach(field, ({ does, name }) => does === 'type' && name.includes(field), text),
    follow: (path) => take({ does: 'link', name: path, wait: 1500, isPatient: true }),
  };
};

import type { UserActions } from '../e2e/journeys.ts';
import { type Step, identifyControl, type Screen, type Control } from './screen.ts';

interface Options {
  look: () => Screen;
  take: (step: Step) => Promise<void>;
  /** Waits before the next look at the screen. */
  wait: () => Promise<unknown>;
}

/** A step of the way can't be found, mostly because a text has changed. */
class StepNotFound extends Error {}

export const describeMissingStep = (error: unknown) => {
  if (error instanceof StepNotFound) return error.message;
  throw error;
};

/** Performs the steps of a test journey, to reach a walk's starting point. */
export const createUserActions = ({ look, take, wait }: Options): UserActions => {
  const reach = async (wanted: string | RegExp, fits: (control: Control) => boolean, text?: string) => {
    for (let times = 0; times < 12; times++) {
      const screen = look();
      const control = screen.controls.findLast((each) => !each.isOff && fits(each));
      if (control) return take({ ...identifyControl(screen, control), text, wait: 1200, isPatient: true });
      await wait();
    }
    throw new StepNotFound(`no ${wanted} on ${look().page}`);
  };
  const isNamed = (name: string, wanted: string | RegExp) =>
    typeof wanted === 'string' ? name === wanted : wanted.test(name);
  return {
    press: (wanted) => reach(wanted, ({ does, name }) => does === 'press' && isNamed(name, wanted)),
    type: (field, text) => reach(field, ({ does, name }) => does === 'type' && name.includes(field), text),
    follow: (path) => take({ does: 'link', name: path, wait: 1500, isPatient: true }),
  };
};

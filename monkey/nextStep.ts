import type { Investor } from '../service/world/types.ts';
import { textFor } from './fields.ts';
import { wayOut } from './goHome.ts';
import type { Memory } from './memory.ts';
import type { Random } from './random.ts';
import { type Step, identifyControl, type Screen, type Control } from './screen.ts';

type Choice = Omit<Step, 'wait' | 'isPatient'>;

const amounts = ['25', '100', '500', '500', '1000', '5000', '20000', '0', '7', '999999'];
const absences = [3, 20, 700, 4000, 86_400, 86_400 * 4, 86_400 * 32];

interface Options {
  random: Random;
  investor: Investor;
  isFoul: boolean;
  links: string[];
  memory: Memory;
}

/** Creates the function that chooses the next step. */
export const createChooser = ({ random, investor, isFoul, links, memory }: Options) => {
  // Some walks wander. Others fill in each page and continue, and so reach the end of long flows.
  const isSteady = random.is(0.5);
  const care = isSteady ? 0.97 : 0.85;
  let plan: Choice[] = [];
  let isOnline = true;
  let typedIn: string | undefined;

  /** Step that doesn't depend on the page. */
  const spontaneousStep = (): Choice | undefined => {
    const mood = random.next() * (isSteady ? 5 : 1);
    if (!isOnline && random.is(0.2)) {
      isOnline = true;
      return { does: 'online' };
    }
    if (mood < 0.04) return { does: 'back' };
    if (mood < 0.08) return { does: 'link', name: memory.takeLeast('links', links, random) };
    if (mood < 0.1) return { does: 'leave', name: String(random.pick(absences)) };
    // A lost connection covers all pages.
    if (mood < 0.11 && isOnline) return { does: 'home' };
    if (mood < 0.115 && isFoul && isOnline) {
      isOnline = false;
      return { does: 'offline' };
    }
    return undefined;
  };

  const choose = (screen: Screen): Choice => {
    const { page, alert, controls } = screen;
    if (alert) {
      const nth = Math.floor(random.next() * alert.length);
      return { does: 'alert', name: alert[nth], nth };
    }
    const open = controls.filter(({ isOff }) => !isOff);
    const toChoice = (control: Control): Choice => {
      const named = identifyControl(screen, control);
      typedIn = control.does === 'type' ? control.name : undefined;
      if (control.does !== 'type') return named;
      return { ...named, text: textFor(control.name, investor, random, care), isSent: random.is(0.3) };
    };
    const fields = open.filter(({ does }) => does === 'type');
    if (page === 'CheckPin' && fields[0] && random.is(0.85)) return toChoice(fields[0]);
    const now = spontaneousStep();
    if (now) return now;
    // The typed text may have been rejected.
    const empty = fields.filter(({ isFilled, name }) => !isFilled && name !== typedIn);
    if (empty.length && random.is(isSteady ? 0.9 : 0.6)) return toChoice(empty[0]!);
    if (fields.length && random.is(0.1)) return toChoice(random.pick(fields));

    const isDigit = ({ does, name }: Control) => does === 'press' && /^\d$/.test(name);
    const isKeypad = open.filter(isDigit).length >= 10;
    if (isKeypad && random.is(0.3)) {
      plan = random
        .pick(amounts)
        .split('')
        .map((name) => ({ does: 'press', name, nth: 0 }));
      return plan.shift()!;
    }
    const others = open.filter((control) => control.does !== 'type' && !(isKeypad && isDigit(control)));
    const further = others.filter(({ name }) => !wayOut.test(name));
    if (!others.length) return { does: 'back' };
    if (random.is(isSteady ? 0.05 : 0.15)) return toChoice(random.pick(others));
    const weighed = (isSteady && further.length ? further : others).map((control) => ({
      control,
      worth: memory.worthOf(page, control) * (0.7 + 0.3 * random.next()),
    }));
    return toChoice(weighed.reduce((best, each) => (each.worth > best.worth ? each : best)).control);
  };

  return (screen: Screen): Step => {
    const choice = plan.shift() ?? choose(screen);
    if (plan.length) return { ...choice, wait: 350 };
    return { ...choice, wait: random.pick([50, 400, 400, 1000, 3000]), isPatient: random.is(isSteady ? 0.9 : 0.6) };
  };
};

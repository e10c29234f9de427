import type { UserActions } from '../e2e/journeys.ts';
import type { Release } from '../phones/release.ts';
import { startService } from '../service/testing.ts';
import { checkFaults, checkSettled, checkTexts, isUnsettled, typedBy } from './checks.ts';
import type { Finding, WalkSetup } from './findings.ts';
import { goHome } from './goHome.ts';
import { createUserActions, describeMissingStep } from './journeyActions.ts';
import type { Memory } from './memory.ts';
import { watchMoney } from './money.ts';
import { createChooser } from './nextStep.ts';
import { createRandom } from './random.ts';
import { type Step, type CompletedStep, findControl, type Screen } from './screen.ts';
import { linksFor } from './startingPoints.ts';
import { startPhone } from './startPhone.ts';

interface Options {
  app: Release;
  memory: Memory;
  /** Leads to the starting point of the walk. */
  goToStart?: (user: UserActions) => Promise<void>;
  /** Steps to repeat from an earlier walk. */
  steps?: Step[];
  /** Decides before each random step whether to continue. */
  mayGoOn?: (steps: number) => boolean;
  reportWay?: (way: string) => void;
  /** Called after each step. */
  onStep?: (step: CompletedStep, next: Screen) => void;
}

/** Maximum number of consecutive steps while signed out. There are few such pages, so more steps find nothing new. */
const MAX_SIGNED_OUT_STEPS = 60;
const HOUR = 3_600_000;

/** Uses the app at random, or repeats given steps. Returns the findings and all steps. */
export const walk = async (
  setup: WalkSetup,
  { app, memory, goToStart, steps: given, mayGoOn = () => true, reportWay = () => {}, onStep }: Options,
) => {
  const { seed, isOut, isFoul } = setup;
  const service = await startService({ heartbeat: 1e9 });
  const investor = service.findInvestor(setup.investor)!;
  investor.pin = setup.pin ?? investor.pin;

  const done: CompletedStep[] = [];
  const findings: Finding[] = [];
  const find = (what: string, more = '') => {
    if (!findings.some((known) => known.what === what)) findings.push({ what, more, at: done.length });
  };
  let faults: string[] = [];
  /** Messages logged during the current step. Those of the start belong to the first one. */
  let notes: string[] = [];
  const note = (text: string) => void notes.push(text.split('\n')[0]!.slice(0, 160));
  const reportFault = (fault: string) => {
    faults.push(fault);
    note(fault);
  };

  const email = isOut ? undefined : setup.investor;
  const phone = startPhone({ app, seed, isFoul, service, email, reportFault, reportTrouble: note });
  const money = watchMoney(service.world, investor, find, reportWay);
  const choose = createChooser({
    random: createRandom(seed),
    investor,
    isFoul,
    links: linksFor(setup.investor),
    memory,
  });
  let screen: Screen;
  let signedOutSteps = 0;

  const pass = async (ms: number) => {
    await phone.ask('pass', ms);
    return phone.ask('look');
  };

  const perform = async (step: Step): Promise<unknown> => {
    const { does, name = '', nth = 0, text, isSent } = step;
    if (does === 'back') return phone.ask('goBack');
    if (does === 'link') return phone.ask('emit', 'url', { url: `velorinvest://velornative${name}` });
    if (does === 'alert') return phone.ask('answerAlert', nth);
    if (does === 'leave') return phone.ask('leaveFor', Number(name));
    if (does === 'offline' || does === 'online') return phone.connect(does === 'online');
    if (does === 'home') {
      const problem = await goHome(phone, screen);
      return problem && find(problem);
    }
    const control = findControl(screen, step);
    return control && phone.ask('do', does, control.tag, text, isSent);
  };

  const take = async (step: Step) => {
    const own: CompletedStep = { ...step, page: screen.page, notes };
    done.push(own);
    money.before(screen);
    await perform(step);
    let next = await pass(step.wait);
    // Looks again while the page is loading or moving.
    const patience = step.isPatient ? (isFoul ? 40 : 15) : 0;
    for (let times = 0; times < patience && isUnsettled(next); times++) next = await pass(1000);
    const late = next.now - service.world.now;
    if (late > HOUR / 6) service.passHours(late / HOUR);

    memory.learn(screen, step, next);
    signedOutSteps = next.isSignedIn ? 0 : signedOutSteps + 1;
    checkFaults(faults, isFoul, find);
    faults = [];
    checkTexts(next, typedBy(done), find);
    if (step.isPatient) checkSettled(next, find);
    money.after(step, screen, next);
    const isFresh = step.does === 'refresh' && next.page === 'Home' && !next.isSheet && !isFoul && !isUnsettled(next);
    if (isFresh && !isOut) money.checkHome(next);
    screen = next;
    notes = [];
    onStep?.(own, next);
  };

  try {
    screen = await pass(3000);
    const user = createUserActions({ look: () => screen, take, wait: async () => (screen = await pass(500)) });
    const lost = await goToStart?.(user).then(() => undefined, describeMissingStep);
    for (const step of given ?? []) await take(step);
    for (let count = 0; !given && signedOutSteps < MAX_SIGNED_OUT_STEPS && mayGoOn(count); count++)
      await take(choose(screen));
    return { findings, steps: done, lost, pages: await phone.ask('pages') };
  } catch (error) {
    find(`${done.at(-1)?.page}: ${String(error)}`, String((error as Error).stack));
    return { findings, steps: done, pages: [] };
  } finally {
    await phone.end();
    await service.stop();
  }
};

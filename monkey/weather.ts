import type { Answer, Request } from '../phones/network.ts';
import type { Random } from './random.ts';

// Simulated network and service. In fair weather all responses arrive quickly, in foul weather some fail.

export type Reply = Answer & { /** Delay in milliseconds of the phone's clock. */ late?: number };
type Send = (request: Request) => Promise<Answer>;

/** Name of a request: its operation, or its method and path. */
const nameOf = ({ method, url, body }: Request) => {
  const { pathname } = new URL(url);
  const operation =
    pathname === '/graphql' && /"operationName":"(\w+)"/.exec(Buffer.from(body ?? []).toString('latin1'));
  return operation ? operation[1]! : `${method} ${pathname}`;
};

const reply = (status: number, type: string, text: string): Reply => ({
  status,
  headers: [['content-type', type]],
  url: '',
  body: new TextEncoder().encode(text),
});
const broken = () => reply(500, 'text/html', '<h1>500</h1>');
const refusals = {
  rest: { success: false, errorMsg: 'The service says no.' },
  graphql: { data: null, errors: [{ message: 'The service says no.', extensions: { code: 'REFUSED' } }] },
};

const troubles: Record<string, (send: () => Promise<Answer>, isRest: boolean) => Promise<Reply>> = {
  'lost after it acted': async (send) => {
    await send();
    throw new Error('The connection was lost');
  },
  refused: async (_, isRest) => reply(200, 'application/json', JSON.stringify(refusals[isRest ? 'rest' : 'graphql'])),
  'a status 500': async () => broken(),
  'a status 500 after it acted': async (send) => {
    await send();
    return broken();
  },
  'five seconds late': async (send) => ({ ...(await send()), late: 5000 }),
};

/** Requests that never fail, because the app doesn't depend on them. */
const neverFailing = /\/dev\/|POST \/error|\/pictures\//;

export const withWeather =
  (send: Send, random: Random, isFoul: boolean, reportTrouble: (trouble: string) => void): Send =>
  async (request) => {
    const name = nameOf(request);
    const late = 20 + Math.floor(random.next() ** 3 * 800);
    const hasTrouble = isFoul && random.is(0.07) && !neverFailing.test(name);
    if (!hasTrouble) return { late, ...(await send(request)) };
    const trouble = random.pick(Object.keys(troubles));
    reportTrouble(`${name}: ${trouble}`);
    return { late, ...(await troubles[trouble]!(() => send(request), name.includes(' '))) };
  };

/*
 * Maps method-and-path keys to handlers that read or change the running backend directly, from
 * sign-in tokens, flags and the clock to faults, recorded calls, mail and reports. Handlers that
 * concern one investor look that person up by e-mail first and end in a Refusal when there is
 * none, before anything is changed.
 */
import type { Route } from './area.ts';
import type { Backend } from './backend.ts';
import { asText } from './body.ts';
import type { Fault } from './controls.ts';
import { Refusal } from './world/refusal.ts';

const investorOf = (backend: Backend, email: unknown) => {
  const investor = backend.findInvestor(asText(email));
  if (!investor) throw new Refusal(`No investor has the e-mail ${asText(email)}`);
  return investor;
};

/** Exposes the test controls over HTTP, for tests and people outside the service's process. */
export const devRoutes: Record<string, Route> = {
  'POST /dev/sign-in': ({ body }, { backend }) => ({ token: backend.tokenFor(investorOf(backend, body.email).email) }),
  'POST /dev/flags': ({ body }, { backend }) => {
    const { email, ...flags } = body;
    // Without an e-mail the flags go into the backend's own set, with one into that investor's.
    // Flags that the body leaves out keep their values, and the reply is the whole merged set.
    return Object.assign(email ? investorOf(backend, email).flags : backend.flags, flags);
  },
  'POST /dev/clock': ({ body }, { backend }) => {
    // What is no number becomes 0, and the rest is limited to 0 through 1000: -3 becomes 0 and
    // 5000 becomes 1000. Days pass before hours, and the reply reads the clock after both.
    backend.passDays(Math.min(1000, Math.max(0, Number(body.tradingDays) || 0)));
    backend.passHours(Math.min(1000, Math.max(0, Number(body.hours) || 0)));
    return { now: new Date(backend.world.now).toISOString() };
  },
  'POST /dev/investor': ({ body }, { backend }) => {
    const { email, ...fields } = body;
    Object.assign(investorOf(backend, email), fields);
    return {};
  },
  'POST /dev/maintenance': ({ body }, { world }) =>
    Object.assign(world.maintenance, { enabled: body.enabled !== false }),
  'POST /dev/fault': ({ body }, { backend }) => {
    const { name, ...fault } = body;
    backend.controls.setFault(asText(name), fault as Fault);
    return {};
  },
  'POST /dev/release': ({ body }, { backend }) => {
    backend.controls.release(body.name === undefined ? undefined : asText(body.name));
    return {};
  },
  'GET /dev/calls': ({ query }, { backend }) => {
    const name = query.get('name');
    return { calls: name ? backend.controls.callsOf(name) : backend.controls.calls };
  },
  'GET /dev/mail': (_, { backend }) => ({ mail: backend.mail }),
  'POST /dev/reports': ({ body }, { backend }) => {
    // Vendor stand-ins send several notes per request, analytics sends a single batch.
    backend.controls.reports.push(...(Array.isArray(body.notes) ? body.notes : [body]));
    return {};
  },
  'GET /dev/reports': (_, { backend }) => ({ reports: backend.controls.reports }),
};

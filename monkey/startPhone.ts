import { Worker } from 'node:worker_threads';

import { connect } from '../phones/calls.ts';
import type { Start } from '../phones/native/outside.ts';
import { createNetwork, type Request } from '../phones/network.ts';
import type { Release } from '../phones/release.ts';
import type { RunningService } from '../service/testing.ts';
import type { Native } from './phone/start.ts';
import { createRandom } from './random.ts';
import { withWeather } from './weather.ts';

export interface SeededStart extends Start {
  /** Seed of the phone's random numbers. */
  seed: string;
}

interface Options {
  app: Release;
  seed: string;
  isFoul: boolean;
  service: RunningService;
  /** E-mail of the signed-in investor. */
  email?: string;
  reportFault: (fault: string) => void;
  reportTrouble: (trouble: string) => void;
}

/** Timeout. Only an app that re-renders in a loop takes this long. */
const TIMEOUT = 30_000;

export const startPhone = ({ app, seed, isFoul, service, email, reportFault, reportTrouble }: Options) => {
  const start: SeededStart = {
    ...app,
    seed,
    now: service.world.now,
    link: null,
    isOnline: true,
    stored: {
      storage: { IS_FIRST_APP_INSTALL: 'false' },
      secrets: email ? { 'velor.token': service.tokenFor(email) } : {},
      cookies: {},
      files: {},
    },
  };
  const thread = new Worker('./monkey/phone/start.ts', {
    workerData: start,
    resourceLimits: { maxOldGenerationSizeMb: 1500 },
  });
  const network = createNetwork(service.url, (event, details) => native.emit(`websocket${event}`, details));
  const request = withWeather(network.calls.request, createRandom(`${seed} weather`), isFoul, reportTrouble);
  const native = connect<Native>(thread, {
    ...network.calls,
    request: (sent: Request) => {
      if (sent.url.endsWith('/error'))
        reportFault(`The app notes, in a report: ${JSON.parse(Buffer.from(sent.body!).toString()).message}`);
      return request(sent);
    },
    reportFault,
    leaveApp: () => {},
  });
  const gone = new Promise<never>((_, fail) => {
    thread.on('error', (error) => reportFault(`The phone broke down: ${String(error)}`));
    thread.on('exit', () => fail(new Error('The phone is gone')));
  });
  gone.catch(() => {});

  /** Calls a function of the phone, with a timeout. */
  const ask = <Name extends keyof Native>(name: Name, ...args: Parameters<Native[Name]>) => {
    const tooLate = new Promise<never>((_, fail) => {
      setTimeout(fail, TIMEOUT, new Error('The app is never idle')).unref();
    });
    return Promise.race([native[name](...args), gone, tooLate]);
  };
  return {
    ask,
    connect: async (isOnline: boolean) => {
      network.connect(isOnline);
      await ask('updateConnection', isOnline);
    },
    end: async () => {
      network.end();
      await thread.terminate();
    },
  };
};

export type Phone = ReturnType<typeof startPhone>;

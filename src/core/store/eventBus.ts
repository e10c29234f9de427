import type { BankRecord } from '../accounts/records';
import { generalLogger } from '../reporting/loggers';
import type { Thunk } from './types';

/** Each event with the arguments that its handler gets. */
export type Events = {
  'account/created': [accountId: string];
  'account/current/close': [];
  'account/current/load': [];
  'account/reset': [];
  'account/tab/load': [];
  'bank/linked': [bank?: BankRecord];
  'bank/plaid-linked': [accountId: string | null];
  'home/pull': [];
  'pin/created': [];
  'transfer/canceled': [];
  'transfer/created': [];
  'user/load': [];
  'user/return': [];
};

/** Its result is what the caller of `trigger` gets back from `dispatch`. */
type EventHandler<Name extends keyof Events> = (...args: Events[Name]) => Thunk<unknown>;

const handlers: { [Name in keyof Events]?: EventHandler<Name> } = {};

/** Areas announce here what they changed; who fetches what again is decided in one place above. */
export const eventBus = {
  register: <Name extends keyof Events>(name: Name, handler: (typeof handlers)[Name]) => {
    handlers[name] = handler;
  },

  /** Gives an action for the caller to dispatch. */
  trigger: <Name extends keyof Events>(name: Name, ...args: Events[Name]): Thunk<unknown> => {
    const handler: EventHandler<Name> | undefined = handlers[name];
    if (handler) return handler(...args);
    generalLogger.error(`Could not find handler for event ${name}`);
    return () => undefined;
  },
};

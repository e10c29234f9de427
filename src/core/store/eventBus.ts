import type { BankRecord } from '../accounts/records';
import { generalLogger } from '../reporting/loggers';
import type { Thunk } from './types';

/** Events with the arguments of their handlers. */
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

/** `dispatch` returns its result to the caller of `trigger`. */
type EventHandler<Name extends keyof Events> = (...args: Events[Name]) => Thunk<unknown>;

const handlers: { [Name in keyof Events]?: EventHandler<Name> } = {};

/** Areas announce changes here. `src/app/eventHandlers.ts` decides what to refetch. */
export const eventBus = {
  register: <Name extends keyof Events>(name: Name, handler: (typeof handlers)[Name]) => {
    handlers[name] = handler;
  },

  /** Returns an action to dispatch. */
  trigger: <Name extends keyof Events>(name: Name, ...args: Events[Name]): Thunk<unknown> => {
    const handler: EventHandler<Name> | undefined = handlers[name];
    if (handler) return handler(...args);
    generalLogger.error(`Could not find handler for event ${name}`);
    return () => undefined;
  },
};

import { createObservable, useObservable } from '../../utils/observable';
import { currentSession } from '../session';

/** Hides data after money has moved, until a refresh that started later has loaded it. */
const createOldData = () => {
  const move = createObservable<{ session: number } | undefined>(undefined);
  const isHidden = () => move.get()?.session === currentSession();
  return {
    hide: () => move.set({ session: currentSession() }),
    isHidden,
    useIsHidden: () => useObservable({ subscribe: move.subscribe, get: isHidden }),
    /** Call the returned function when the refresh has succeeded. It does nothing if money has moved again meanwhile. */
    beginRefresh: () => {
      const before = move.get();
      return () => {
        if (move.get() === before) move.set(undefined);
      };
    },
  };
};

export const oldAmounts = createOldData();
export const oldTransfers = createOldData();

/** Whether loading the new amounts has failed since money moved. */
export const amountsFailed = createObservable(false);

/** Call when money has moved. */
export const hideOldBalances = () => {
  amountsFailed.set(false);
  oldAmounts.hide();
  oldTransfers.hide();
};

import { currentSession } from '../../core/session';
import { createObservable, useObservable } from '../../utils/observable';

type Id = string | null;

const dismissed = createObservable<{ session: number; ids: readonly Id[] }>({ session: currentSession(), ids: [] });

const idsOf = ({ session, ids }: ReturnType<typeof dismissed.get>) => (session === currentSession() ? ids : []);

/** Hides a card until the log-out: the cache still contains it when its page opens again. */
export const dismissCard = (id: Id) =>
  dismissed.set({ session: currentSession(), ids: [...idsOf(dismissed.get()), id] });

export const useIsCardDismissed = (id: Id) => idsOf(useObservable(dismissed)).includes(id);

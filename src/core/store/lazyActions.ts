import { lazyCode, retryUntilLoaded } from '../../utils/lazyCode';
import { currentSession } from '../session';
import type { StoreAction, Thunk } from './types';

/** For actions whose code loads on first use. Actions dispatched earlier run once it is loaded. */
export const lazyActions = <Code>(load: () => Promise<Code>) => {
  const code = lazyCode(retryUntilLoaded(load));
  return (pick: (code: Code) => StoreAction): Thunk<Promise<unknown>> =>
    async (dispatch) => {
      const session = currentSession();
      const loaded = await code.load();
      return session === currentSession() ? dispatch(pick(loaded)) : undefined;
    };
};

import { goto } from '../core/navigation/commands';
import type { Thunk } from '../core/store/types';

export const init = (): Thunk => (dispatch) => {
  dispatch(goto('__SignedIn'));
};

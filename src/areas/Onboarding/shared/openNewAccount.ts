import { lazyActions } from '../../../core/store/lazyActions';
import type { StoreAction, Thunk } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';
import type { OpenableType } from '../opening/openAccountState';

const later = lazyFrom(() => import('../later'));

const withOpenAccount = lazyActions(later('openAccount'));

/** Opens the questions for a new account. At the end runs the exit action, or goes back to the page before them. */
export const openNewAccount = (type?: OpenableType, exitAction?: StoreAction): Thunk<unknown> =>
  withOpenAccount(({ openAccount }) => openAccount.createNewAccount(type, exitAction));

export const goToOpenNewAccount = () => openNewAccount();

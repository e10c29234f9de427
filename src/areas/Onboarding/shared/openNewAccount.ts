import { laterActions } from '../../../core/store/laterActions';
import type { StoreAction, Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';
import type { OpenableType } from '../opening/openAccountState';

const later = laterFrom(() => import('../later'));

const withOpenAccount = laterActions(later('openAccount'));

/** Opens the questions for a new account. At the end runs the exit action, or goes back to the page before them. */
export const openNewAccount = (type?: OpenableType, exitAction?: StoreAction): Thunk<unknown> =>
  withOpenAccount(({ openAccount }) => openAccount.createNewAccount(type, exitAction));

export const goToOpenNewAccount = () => openNewAccount();

import { laterActions } from '../../../core/store/laterActions';
import type { StoreAction, Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';
import type { OpenableType } from '../opening/openAccountState';

const later = laterFrom(() => import('../later'));

const withOpenAccount = laterActions(later('openAccount'));

/** Asks what is needed for a new account. Once it is open, the exit action runs, or the investor is back where they were. */
export const openNewAccount = (type?: OpenableType, exitAction?: StoreAction): Thunk<unknown> =>
  withOpenAccount(({ openAccount }) => openAccount.createNewAccount(type, exitAction));

export const goToOpenNewAccount = () => openNewAccount();

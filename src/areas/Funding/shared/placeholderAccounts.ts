import { startAccountOpeningForOnboarding } from '../../../core/ports';
import { logFailure } from '../../../core/store/logFailure';
import type { Dispatch, StoreAction, Thunk } from '../../../core/store/types';
import { openNewAccount } from '../../Onboarding/shared/openNewAccount';

/** Choices that open a new account. */
const accountOpeners = new Map<string, () => Thunk<unknown>>([
  ['new', () => startAccountOpeningForOnboarding()],
  ['new_ira', () => startAccountOpeningForOnboarding('ira')],
  ['individual', () => openNewAccount('individual')],
  ['ira_traditional', () => openNewAccount('ira_traditional')],
  ['ira_roth', () => openNewAccount('ira_roth')],
]);

export const createAccountIfNeeded = (
  dispatch: Dispatch,
  choice: string,
): { redirectToAccountCreation?: () => unknown } => {
  const open = accountOpeners.get(choice);
  return open ? { redirectToAccountCreation: () => dispatch(open()) } : {};
};

/** Runs the action for an existing account; any other choice opens a new one. */
export const handleAccountSelection =
  (choice: string, action: StoreAction): Thunk<unknown> =>
  (dispatch) => {
    const { redirectToAccountCreation } = createAccountIfNeeded(dispatch, choice);
    if (redirectToAccountCreation) return redirectToAccountCreation();
    return logFailure((async () => dispatch(action))(), 'The chosen account could not be loaded');
  };

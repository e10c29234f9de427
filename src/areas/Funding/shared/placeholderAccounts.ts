import type { AccountType } from '../../../core/accounts/records';
import { startAccountOpeningForOnboarding } from '../../../core/ports';
import type { Dispatch, StoreAction, Thunk } from '../../../core/store/types';

/** What is opened by the choices that stand for no account yet. */
const opened = new Map<string, AccountType | 'ira' | undefined>([
  ['new', undefined],
  ['new_ira', 'ira'],
  ['individual', 'individual'],
  ['ira_traditional', 'ira_traditional'],
  ['ira_roth', 'ira_roth'],
]);

export const createAccountIfNeeded = (
  dispatch: Dispatch,
  choice: string,
): { redirectToAccountCreation?: () => unknown } =>
  opened.has(choice)
    ? { redirectToAccountCreation: () => dispatch(startAccountOpeningForOnboarding(opened.get(choice))) }
    : {};

/** Runs the action for an account of the investor's; any other choice opens that account. */
export const handleAccountSelection =
  (choice: string, action: StoreAction): Thunk<unknown> =>
  (dispatch) => {
    const { redirectToAccountCreation } = createAccountIfNeeded(dispatch, choice);
    return redirectToAccountCreation ? redirectToAccountCreation() : dispatch(action);
  };

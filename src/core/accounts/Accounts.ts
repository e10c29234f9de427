import { createSelector } from '@reduxjs/toolkit';

import { createStaleAnswerCheck } from '../overlappingRequests';
import { generalLogger } from '../reporting/loggers';
import { pathSegment } from '../rest/pathSegment';
import { selectAccountFromAccountList } from '../store/accountSelectors';
import { NavBase } from '../store/NavBase';
import type { StoreState, Thunk } from '../store/types';
import { adminInitialState, type AdminState } from './adminState';
import {
  AccountPermissionType,
  DEFAULT_LIMITS,
  PLACEHOLDER_ACCOUNT_PERMISSIONS,
  UNKNOWN_ACCOUNT_FLAGS,
} from './constants';
import { toValueOption, toValueOptions } from './labels';
import type { AccountOption, AccountRecord, AccountType } from './records';
import { deriveRemainingAccountOptions } from './remainingOptions';

const TOTAL_OPTION = toValueOption({
  accountId: '',
  accountType: 'total',
  permissions: PLACEHOLDER_ACCOUNT_PERMISSIONS,
});

const withTotalOption = (options: AccountOption[]) => [TOTAL_OPTION, ...options];

const NEW_ACCOUNT_TYPES = ['individual', 'ira_roth', 'ira_traditional'] as const;

/** The investor's accounts and their permissions. */
export abstract class Accounts extends NavBase<AdminState> {
  readonly defaultState = adminInitialState;

  accountsSelector = (state: StoreState): AccountRecord[] => this.getState('accounts', state);

  getAccounts = this.accountsSelector;

  optionsSelector = createSelector([this.accountsSelector], toValueOptions);

  totalOptionsSelector = createSelector([this.optionsSelector], withTotalOption);

  selectActiveAccounts = createSelector([this.accountsSelector], (accounts) =>
    accounts.filter((account) => !account.flags.isClosed),
  );

  selectActiveAccountOptions = createSelector([this.selectActiveAccounts], toValueOptions);

  selectActiveOptionsWithTotal = createSelector([this.selectActiveAccountOptions], withTotalOption);

  selectOpenAccountOptions = createSelector(
    [this.selectActiveAccounts, this.selectActiveAccountOptions],
    (accounts, options) => [...options, ...deriveRemainingAccountOptions(accounts.map((a) => a.accountType))],
  );

  getAccountOptions(state: StoreState, withTotal = true) {
    return withTotal ? this.totalOptionsSelector(state) : this.optionsSelector(state);
  }

  /**
   * Selected account; null when "all accounts" (an empty id) is selected. Receipts can select a closed account: that
   * counts as all, because a closed account allows no actions.
   */
  getSelectedOpenAccountId(state: StoreState) {
    const accountId = this.getSelectedAccountId(state);
    return !accountId || this.getAccountFlags(accountId, state).isClosed ? null : accountId;
  }

  /** With a single open account there is nothing to choose. */
  getOnlyOpenAccountId(state: StoreState) {
    const [only, ...others] = this.selectActiveAccounts(state);
    return others.length ? undefined : only?.accountId;
  }

  getAccount(accountId: string | null | undefined, state: StoreState) {
    return selectAccountFromAccountList(accountId, state);
  }

  getAccountFlags(accountId: string | null | undefined, state: StoreState) {
    return this.getAccount(accountId, state)?.flags ?? UNKNOWN_ACCOUNT_FLAGS;
  }

  getAccountAddress(accountId: string | null | undefined, state: StoreState) {
    return this.getAccount(accountId, state)?.address ?? null;
  }

  getCash(accountId: string | null | undefined, state: StoreState) {
    return this.getAccount(accountId, state)?.cash ?? 0;
  }

  getAccountType(accountId: string | null | undefined, state: StoreState) {
    return this.getAccount(accountId, state)?.accountType ?? null;
  }

  isIRA(accountId: string | null | undefined, state: StoreState) {
    return this.getAccount(accountId, state)?.isIra ?? false;
  }

  isIndividualAccount(account: Pick<AccountRecord, 'accountType'>) {
    return account.accountType === 'individual';
  }

  getAccountsInOnboardingState(state: StoreState) {
    return this.accountsSelector(state).filter((account) => account.canContinueOnboarding);
  }

  hasBothIRAAccounts(state: StoreState) {
    return this.hasActive('ira_roth', state) && this.hasActive('ira_traditional', state);
  }

  getValidNewAccountTypes(state: StoreState) {
    const types = this.accountsSelector(state).map((account) => account.accountType);
    generalLogger.log('get accounts list: ', types);
    return NEW_ACCOUNT_TYPES.filter((type) => !this.hasActive(type, state));
  }

  isValidNewAccountType(type: string, state: StoreState) {
    return type === 'ira' || this.getValidNewAccountTypes(state).some((valid) => valid === type);
  }

  /** Without a matching account, every open account must have the permission. */
  isPermitted(accountId: string | null, state: StoreState, permission: AccountPermissionType) {
    if (!Object.hasOwn(AccountPermissionType, permission))
      throw new Error('Programmer error: did not define expected behavior for an AccountPermissionType');
    const account = this.getAccount(accountId, state);
    const checked = account ? [account] : this.selectActiveAccounts(state);
    return checked.every(({ permissions }) => permissions[`can${permission}`]);
  }

  authorizeAction<Allowed, Denied>(
    accountId: string | null,
    state: StoreState,
    permission: AccountPermissionType,
    allowed: Allowed,
    denied: Denied,
  ) {
    return this.isPermitted(accountId, state, permission) ? allowed : denied;
  }

  /** All IRAs share one limit, so any IRA will do. */
  private findIra(state: StoreState) {
    const accounts = this.accountsSelector(state);
    return accounts.find((account) => account.isIra) ?? accounts[0];
  }

  getIRALimits(state: StoreState) {
    return this.findIra(state)?.limits ?? DEFAULT_LIMITS;
  }

  refreshIRALimits(): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      const account = this.findIra(getState());
      if (account) await dispatch(this.refreshAccount(account.accountId));
    };
  }

  private beginLoad = createStaleAnswerCheck();

  fetchAccounts(): Thunk<Promise<void>> {
    return async (dispatch) => {
      const isNewest = this.beginLoad();
      dispatch(this.setState('areAccountsKnown', false));
      const reply = await dispatch(this.GET<{ accounts: AccountRecord[] }>('/user/v2/accounts', undefined, 'accounts'));
      if (!reply.success || !isNewest()) return;
      dispatch(this.setState('accounts', reply.accounts ?? []));
      dispatch(this.setState('areAccountsKnown', true));
    };
  }

  refreshAccount(accountId: string): Thunk<Promise<void>> {
    return async (dispatch) => {
      const path = `/user/v2/accounts/${pathSegment(accountId)}`;
      const reply = await dispatch(this.GET<{ account: AccountRecord }>(path, undefined, 'accounts'));
      if (reply.success && reply.account) dispatch(this.setAccount(reply.account));
    };
  }

  setAccount(fresh: AccountRecord): Thunk {
    return (dispatch, getState) => {
      const accounts = this.accountsSelector(getState());
      if (!accounts.some((account) => account.accountId === fresh.accountId)) return;
      const merged = accounts.map((old) => (old.accountId === fresh.accountId ? fresh : old));
      dispatch(this.setState('accounts', merged));
    };
  }

  private hasActive(type: AccountType, state: StoreState) {
    return this.accountsSelector(state).some((account) => account.accountType === type && account.active);
  }
}

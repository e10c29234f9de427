import type { RecordAction, StoreState } from '../../../core/store/types';

export const accountRequestScreens = ['AccountRequestSummary', 'AccountRequestIssue'] as const;

/** Fields that the app can correct. The service may ask for others, too. */
export const editFields = ['VISA_EXPIRATION', 'ADDRESS', 'DOB', 'SSN'] as const;

export type EditField = (typeof editFields)[number];

export const isEditField = (name: string): name is EditField => editFields.some((field) => field === name);

export type Issue = { code: string; label: string; message: string; editFields: EditField[] };

export type AccountRequest = {
  accountId: string;
  issues: Issue[];
  applicationStatus?: { expectsAppEdits?: boolean; [field: string]: unknown } | null;
  /** Replaces `applicationStatus` when the app supports none of the fields. */
  unsupportedStatus?: AccountRequest['applicationStatus'];
};

/** Corrected fields, each with the code of its issue. */
export type Corrections = { [Field in EditField]?: { issue: string; data: Record<string, string> } };

type AccountRequestState = {
  request: AccountRequest | null;
  currentIssueIdx: number | null;
  resolvedIssues: Corrections;
  isFetching: boolean;
};

declare module '../../../core/store/types' {
  interface StoreState {
    accountRequest: AccountRequestState;
  }
}

const initialState: AccountRequestState = {
  request: null,
  currentIssueIdx: null,
  resolvedIssues: {},
  isFetching: false,
};

export const setFetchedAccountRequest = (request: AccountRequest | null) =>
  ({ type: 'RECEIVE_ACCOUNT_REQUEST', request }) as const;

export const setCurrentIssue = (issueIndex: number | null) =>
  ({ type: 'SET_ACCOUNT_REQUEST_ISSUE', issueIndex }) as const;

export const setIssuePayload = (issueCode: string, payload: Corrections) =>
  ({ type: 'SET_ACCOUNT_REQUEST_ISSUE_PAYLOAD', issueCode, payload }) as const;

/** Keeps sent corrections out of the next request. */
export const clearIssuePayloads = () => ({ type: 'CLEAR_ACCOUNT_REQUEST_ISSUE_PAYLOADS' }) as const;

export const setAccountRequestFetching = (isFetching: boolean) =>
  ({ type: 'SET_ACCOUNT_REQUEST_IS_FETCHING', isFetching }) as const;

export const clearAccountRequest = () => ({ type: 'CLEAR_ACCOUNT_REQUEST' }) as const;

type Action = ReturnType<
  | typeof setFetchedAccountRequest
  | typeof setCurrentIssue
  | typeof setIssuePayload
  | typeof clearIssuePayloads
  | typeof setAccountRequestFetching
  | typeof clearAccountRequest
>;

export const reducer = (state = initialState, given: RecordAction): AccountRequestState => {
  const action = given as Action;
  switch (action.type) {
    case 'RECEIVE_ACCOUNT_REQUEST': {
      const { request } = action;
      // Corrections must not reach another account, or issues that come up later.
      const isOpen = Boolean(request?.issues.length) && request?.accountId === state.request?.accountId;
      return { ...state, request, resolvedIssues: isOpen ? state.resolvedIssues : {} };
    }
    case 'SET_ACCOUNT_REQUEST_ISSUE':
      return { ...state, currentIssueIdx: action.issueIndex };
    case 'SET_ACCOUNT_REQUEST_ISSUE_PAYLOAD':
      return { ...state, resolvedIssues: { ...state.resolvedIssues, ...action.payload } };
    case 'CLEAR_ACCOUNT_REQUEST_ISSUE_PAYLOADS':
      return { ...state, resolvedIssues: {} };
    case 'SET_ACCOUNT_REQUEST_IS_FETCHING':
      return { ...state, isFetching: action.isFetching };
    case 'CLEAR_ACCOUNT_REQUEST':
      return initialState;
    default:
      return state;
  }
};

const NO_ISSUES: Issue[] = [];

export const getAccountRequest = (state: StoreState) => state.accountRequest.request;
export const getAccountApplicationStatus = (state: StoreState) => getAccountRequest(state)?.applicationStatus ?? null;
export const getAccountRequestIssues = (state: StoreState) => getAccountRequest(state)?.issues ?? NO_ISSUES;
export const getAccountRequestIssuePayloads = (state: StoreState) => state.accountRequest.resolvedIssues;
export const getCurrentIssueIndex = (state: StoreState) => state.accountRequest.currentIssueIdx;

export const getCurrentIssue = (state: StoreState) => {
  const index = getCurrentIssueIndex(state);
  return index === null ? null : (getAccountRequestIssues(state)[index] ?? null);
};

export const getNextIssueIndex = (state: StoreState) => {
  const next = (getCurrentIssueIndex(state) ?? -1) + 1;
  return next < getAccountRequestIssues(state).length ? next : null;
};

export const getIssueSubmitButtonText = (state: StoreState) =>
  getAccountRequest(state) && getCurrentIssueIndex(state) === getAccountRequestIssues(state).length - 1
    ? 'Resubmit Application'
    : 'Next';

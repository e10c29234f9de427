import { appendQuery, type Query } from '../rest/appendQuery';
import { GET, POST, type Reply } from '../rest/client';
import { pathSegment } from '../rest/pathSegment';
import type { TimeLimit } from '../timeLimits';
import { generalAccountIdSelector } from './accountSelectors';
import type { Thunk } from './types';

/** A response with its endpoint's fields, which are missing after a failure. */
export type ReplyWith<Fields> = Reply & Partial<Fields>;

type AccountId = string | null;

export const getForAccount =
  <Fields>(path: string, params: Query = {}, accountId: AccountId): Thunk<Promise<ReplyWith<Fields>>> =>
  () =>
    GET(appendQuery(path, { ...params, accountId }));

export const postForAccount =
  <Fields>(path: string, body: unknown, accountId: AccountId, limit?: TimeLimit): Thunk<Promise<ReplyWith<Fields>>> =>
  () =>
    POST(appendQuery(path, { accountId }), body, limit);

export const getForGeneralAccountSwitcherValue =
  <Fields>(path: string, params?: Query): Thunk<Promise<ReplyWith<Fields>>> =>
  (dispatch, getState) =>
    dispatch(getForAccount<Fields>(path, params, generalAccountIdSelector(getState())));

export const postForGeneralAccountSwitcherValue =
  <Fields>(path: string, body: unknown, limit?: TimeLimit): Thunk<Promise<ReplyWith<Fields>>> =>
  (dispatch, getState) =>
    dispatch(postForAccount<Fields>(path, body, generalAccountIdSelector(getState()), limit));

/** Records that the investor has seen a piece of content, and for how many milliseconds if known. */
export const postContentSeen =
  (contentId: string | number, contentType: string, duration?: number): Thunk<Promise<Reply>> =>
  async (dispatch) => {
    const path = `/content-engagement/${pathSegment(contentId)}/seen`;
    return dispatch(postForGeneralAccountSwitcherValue(path, { contentType, duration }));
  };

import { gotoYieldboxPromo } from '../../core/accounts/current';
import { graphQLClient } from '../../core/graphql/client';
import { goto } from '../../core/navigation/commands';
import type { Thunk } from '../../core/store/types';
import { getDefaultAccount, isLoggedIn } from '../../core/user/selectors';
import { YieldboxSettingDocument } from '../../graphql/generated/operations';
import { gotoStrategy } from '../Strategy/shared/gotoStrategy';

/** Opens the Yieldbox page, or the promotion for investors who don't have Yieldbox. */
export const openYieldbox: Thunk<Promise<unknown>> = async (dispatch, getState) => {
  if (!isLoggedIn(getState())) return dispatch(goto('YieldboxPromo'));
  const { data } = await graphQLClient.query({ query: YieldboxSettingDocument, fetchPolicy: 'no-cache' });
  const { accountId } = getDefaultAccount(getState());
  return dispatch(data?.user?.settings?.yieldboxEnabled ? gotoStrategy('cash', { accountId }) : gotoYieldboxPromo());
};

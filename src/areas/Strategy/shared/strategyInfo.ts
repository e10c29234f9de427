import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { graphQLClient } from '../../../core/graphql/client';
import { getPublicAWSUrl } from '../../../core/rest/contentUrls';
import { inSession } from '../../../core/session';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { StoreState, Thunk } from '../../../core/store/types';
import { StrategyInfoSlimDocument } from '../../../graphql/generated/operations';
import { type StrategyInfoSlim, strategySlice } from './strategySlice';

/** Strategy key of an account's cash. */
export const CASH_STRATEGY = 'cash';
export const CASH_STRATEGY_DISPLAY_NAME = 'Cash';

const remoteIcon = (image: string): StrategyInfoSlim['icon'] => ({
  __typename: 'RemoteIcon',
  fallback: null,
  assetUri: getPublicAWSUrl(`strategy-info/${image}`),
});

const createRecord = (
  key: string,
  fields: Pick<StrategyInfoSlim, 'displayName' | 'assetType' | 'icon'>,
  canView: boolean,
) =>
  ({
    __typename: 'StrategyInfoType',
    id: key,
    strategyKey: key,
    mandate: null,
    hasScorecard: false,
    appViewingPermissions: { __typename: 'StrategyViewingPermissions', canViewStrategyDetail: canView },
    ...fields,
  }) satisfies StrategyInfoSlim;

const cashInfo = (displayName: string) =>
  createRecord(CASH_STRATEGY, { displayName, assetType: 'Cash', icon: remoteIcon('cash/cash-logo.svg') }, true);

const UNKNOWN_STRATEGY = createRecord(
  '',
  { displayName: '', assetType: 'Stocks', icon: remoteIcon('_placeholder_icon.svg') },
  false,
);

/** Rejects when the request fails, and keeps the former list. */
export const fetchStrategyInfoSlim = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await inSession(graphQLClient.query({ query: StrategyInfoSlimDocument, fetchPolicy: 'no-cache' }));
  if (data?.strategyInfos) dispatch(strategySlice.setState('strategyInfoSlim', data.strategyInfos));
};

export const getStrategyInfoSlim = (state: StoreState) => strategySlice.getState('strategyInfoSlim', state);

export const getStrategyKeys = createSelector([getStrategyInfoSlim], (infos) =>
  infos.map(({ strategyKey }) => strategyKey),
);

/** All strategies, and cash. */
export const getMovementStrategyKeys = createSelector([getStrategyKeys], (keys) => [...keys, CASH_STRATEGY]);

export const isStrategyKeyValid = (state: StoreState, strategyKey: string) =>
  strategyKey === CASH_STRATEGY || getStrategyKeys(state).includes(strategyKey);

const findInfo = (infos: StrategyInfoSlim[], strategyKey: string) =>
  infos.find((info) => info.strategyKey === strategyKey);

/** Always returns a record: cash has its own, and an unknown key gets one without a detail page. */
export const getStrategyInfoSlimByKey =
  (strategyKey: string): Thunk<StrategyInfoSlim> =>
  (_, getState) => {
    const info = findInfo(getStrategyInfoSlim(getState()), strategyKey);
    return strategyKey === CASH_STRATEGY ? cashInfo(info?.displayName ?? '') : (info ?? UNKNOWN_STRATEGY);
  };

export const canViewStrategyDetail =
  (strategyKey: string): Thunk<boolean> =>
  (dispatch) =>
    dispatch(getStrategyInfoSlimByKey(strategyKey)).appViewingPermissions?.canViewStrategyDetail ?? false;

export const useStrategyInfoSlim = () => useSelector(getStrategyInfoSlim);
export const useStrategyKeys = () => useSelector(getStrategyKeys);
export const useMovementStrategyKeys = () => useSelector(getMovementStrategyKeys);

/** Reads the current list once per render: a later list does not re-render the caller. */
export const useStrategyInfoSlimByKey = (strategyKey: string) => useDispatch()(getStrategyInfoSlimByKey(strategyKey));

export const useStrategyNameDeluxe = () => {
  const infos = useStrategyInfoSlim();
  return useMemo(
    () => ({
      getStrategyDisplayName: (strategyKey: string) =>
        strategyKey === CASH_STRATEGY ? CASH_STRATEGY_DISPLAY_NAME : (findInfo(infos, strategyKey)?.displayName ?? ''),
    }),
    [infos],
  );
};

import { useEffect, useState } from 'react';

import { admin } from '../../core/accounts/admin';
import { graphQLClient } from '../../core/graphql/client';
import type { Thunk } from '../../core/store/types';
import {
  AppConfigHomeBannerQueryDocument,
  BlendedHomeUiSectionsDocument,
  YieldboxHomeBannerDocument,
} from '../../graphql/generated/operations';
import { HomeWarningBannerDocument, MaintenanceBannerDocument } from '../../graphql/generated/typed/graphql';
import { promiseTimeout } from '../../utils/promiseTimeout';

const TIMEOUT = 1000;

let loading: Promise<unknown> | undefined;

/** Loads the content above the home's total. If it came later, it would push the accounts down under the finger. */
export const loadTopContent = (): Thunk<Promise<unknown>> => (dispatch) => {
  const loads = [
    graphQLClient.query({ query: AppConfigHomeBannerQueryDocument }),
    // Load it in parallel: only the first response says whether it is shown.
    graphQLClient.query({ query: YieldboxHomeBannerDocument }),
    graphQLClient.query({ query: BlendedHomeUiSectionsDocument }),
    graphQLClient.query({ query: HomeWarningBannerDocument }),
    graphQLClient.query({ query: MaintenanceBannerDocument }),
    dispatch(admin.fetchBanks()),
  ];
  const ended = Promise.allSettled(loads).then(() => {
    if (loading === ended) loading = undefined;
  });
  loading = ended;
  return Promise.all(loads);
};

export const isTopContentLoaded = () => !loading;

/** True once the content above the total has loaded, failed or timed out. */
export const useIsTopContentReady = () => {
  const [isReady, setIsReady] = useState(!loading);
  useEffect(() => {
    const show = () => setIsReady(true);
    promiseTimeout(TIMEOUT, Promise.resolve(loading)).then(show, show);
  }, []);
  return isReady;
};

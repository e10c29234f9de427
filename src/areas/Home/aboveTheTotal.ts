import { useEffect, useState } from 'react';

import { admin } from '../../core/accounts/admin';
import { graphQLClient } from '../../core/graphql/client';
import { promiseTimeout } from '../../core/promiseTimeout';
import type { Thunk } from '../../core/store/types';
import { HomeWarningBannerDocument, MaintenanceBannerDocument } from '../../graphql/generated/typed/graphql';
import {
  AppConfigHomeBannerQueryDocument,
  BlendedHomeUiSectionsDocument,
  YieldboxHomeBannerDocument,
} from '../../graphql/generated/operations';

const LONGEST_WAIT = 1000;

let loading: Promise<unknown> | undefined;

/** Loads what the home shows above its total. Coming later, it would push the accounts away under the finger. */
export const loadAboveTheTotal = (): Thunk<Promise<unknown>> => (dispatch) => {
  const loads = [
    graphQLClient.query({ query: AppConfigHomeBannerQueryDocument }),
    // Whether it is shown is in the answer to the first one. Waiting for that would make it late.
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

/** Whether it is there, or has had its time: the total waits for it a moment, but not for what is late or fails. */
export const useAboveTheTotal = () => {
  const [isThere, setIsThere] = useState(!loading);
  useEffect(() => {
    const show = () => setIsThere(true);
    promiseTimeout(LONGEST_WAIT, Promise.resolve(loading)).then(show, show);
  }, []);
  return isThere;
};

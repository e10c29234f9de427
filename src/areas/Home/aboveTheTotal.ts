import { graphQLClient } from '../../core/graphql/client';
import { HomeWarningBannerDocument, MaintenanceBannerDocument } from '../../graphql/generated/typed/graphql';
import {
  AppConfigHomeBannerQueryDocument,
  BlendedHomeUiSectionsDocument,
  YieldboxHomeBannerDocument,
} from '../../graphql/generated/operations';

/** Loads what the home shows above its total. Coming later, it would push the accounts away under the finger. */
export const loadAboveTheTotal = () =>
  Promise.all([
    graphQLClient.query({ query: AppConfigHomeBannerQueryDocument }),
    // Whether it is shown is in the answer to the first one. Waiting for that would make it late.
    graphQLClient.query({ query: YieldboxHomeBannerDocument }),
    graphQLClient.query({ query: BlendedHomeUiSectionsDocument }),
    graphQLClient.query({ query: HomeWarningBannerDocument }),
    graphQLClient.query({ query: MaintenanceBannerDocument }),
  ]);

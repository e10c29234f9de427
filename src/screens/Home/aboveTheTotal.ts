import { graphQLClient } from '../../core/graphql/client';
import { HomeWarningBannerDocument, MaintenanceBannerDocument } from '../../graphql/generated/graphqlTypedDocuments';
import {
  AppConfigHomeBannerQueryDocument,
  BlendedHomeUiSectionsDocument,
  YieldboxHomeBannerDocument,
} from '../../graphql/generated/operations';
import { PortfolioPromptsMap } from './banners/portfolioPrompts';

const loadBanner = async () => {
  const { data } = await graphQLClient.query({ query: AppConfigHomeBannerQueryDocument });
  const { bannerId, enabled } = data?.user?.appConfig?.homeBanner ?? {};
  if (!enabled || bannerId !== PortfolioPromptsMap.YIELDBOX_HOME_BANNER) return;
  await graphQLClient.query({ query: YieldboxHomeBannerDocument });
};

/** Loads what the home shows above its total. Coming later, it would push the accounts away under the finger. */
export const loadAboveTheTotal = () =>
  Promise.all([
    loadBanner(),
    graphQLClient.query({ query: BlendedHomeUiSectionsDocument }),
    graphQLClient.query({ query: HomeWarningBannerDocument }),
    graphQLClient.query({ query: MaintenanceBannerDocument }),
  ]);

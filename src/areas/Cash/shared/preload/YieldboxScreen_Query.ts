import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';

// In a folder of its own, as the home loads it: queries of one folder are bundled together.

export const YieldboxScreen_Query = graphql(`
  query YieldboxScreen_Query($input: YieldboxActiveScreenInput!) {
    yieldboxPerformance(input: $input) {
      _CACHE_ID
      currentYield {
        ...Yield_Yieldbox_Fragment
      }
      yieldboxBanners {
        _CACHE_ID
        title
        subtitle
        promptId
        dismissText
        primaryText
        icon {
          ...RemoteLightDarkIconFields_Fragment
        }
        uiAction {
          ... on CustomUiAction {
            __typename
            _actionType
            customActionId
            params
          }
        }
      }
      status {
        _CACHE_ID
        ...YieldboxStatusSection_YieldboxPerformance_Fragment
      }
      ...YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment
      fundsSection {
        _CACHE_ID
        title
        description
        funds {
          active
          title
          subtitle
          logoUri {
            ...ImageAssetFields_Fragment
          }
          breakdown {
            label
            value
            moreInfo {
              ...YieldboxMoreInfo_YieldboxPerformance_Fragment
            }
          }
          breakdownTotal {
            label
            value
            moreInfo {
              ...YieldboxMoreInfo_YieldboxPerformance_Fragment
            }
          }
          moreInfo {
            ...YieldboxMoreInfo_YieldboxPerformance_Fragment
          }
        }
        footer
      }
      disclosureMarkdown
    }
  }
`);

/** Prefetches the cash page's data, so that the page opens at once. */
export const usePreloadedCash = ({ accountId }: { accountId: string }) =>
  useQuery(YieldboxScreen_Query, { variables: { input: { accountId } }, skip: !accountId });

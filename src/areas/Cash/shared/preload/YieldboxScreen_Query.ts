import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';

// It stands alone, since the home loads it: what is declared in one folder comes together.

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

/** So that the page of the account's cash opens at once. */
export const usePreloadedCash = ({ accountId }: { accountId: string }) =>
  useQuery(YieldboxScreen_Query, { variables: { input: { accountId } }, skip: !accountId });

import { graphql } from '../generated/typed';

export const TopMoversHoldingRow_HoldingDataFragment = graphql(`
  fragment TopMoversHoldingRow_HoldingDataFragment on HoldingData {
    id
    imageUrl {
      ...ImageAssetFields_Fragment
    }
    title
    subtitle
    displayData {
      id
      strategyName
    }
    performanceData {
      id
      oneDayPerformance
    }
  }
`);

export const TopMoversCard_MoversFragment = graphql(`
  fragment TopMoversCard_MoversFragment on HoldingsPrototypeResponse {
    userHoldings {
      id
      ...TopMoversHoldingRow_HoldingDataFragment
    }
    allHoldings {
      id
      ...TopMoversHoldingRow_HoldingDataFragment
    }
  }
`);

export const TopMoversHelpInfo_Fragment = graphql(`
  fragment TopMoversHelpInfo_Fragment on TopMoversHelpInfo {
    __typename
    richText {
      ...RichText_ContentfulRichTextFragment
    }
  }
`);

export const HoldingsHub_SortData = graphql(`
  fragment HoldingsHub_SortData on HoldingData {
    displayData {
      id
      ticker
    }
    performanceData {
      id
      oneDayPerformance
      oneMonthPerformance
      ytdPerformance
    }
  }
`);

export const HoldingsHubRow_HoldingData = graphql(`
  fragment HoldingsHubRow_HoldingData on HoldingData {
    id
    imageUrl {
      ...ImageAssetFields_Fragment
    }
    strategyKey
    performanceData {
      id
      oneDayPerformance
      oneMonthPerformance
      ytdPerformance
      price
    }
    displayData {
      id
      ticker
      displayName
    }
    ...HoldingsHub_SortData
  }
`);

export const HoldingsHub_HelpInfoFragment = graphql(`
  fragment HoldingsHub_HelpInfoFragment on HoldingsHubHelpInfo {
    richText {
      ...RichText_ContentfulRichTextFragment
    }
    __typename
  }
`);

export const HoldingsHub = graphql(`
  query HoldingsHub {
    user {
      id
      _CACHE_ID
      holdingsPrototype {
        _CACHE_ID
        userHoldings {
          id
          __typename
          displayData {
            id
            ticker
            displayName
          }
          strategyKey
          ...HoldingsHub_SortData
          ...HoldingsHubRow_HoldingData
        }
        allHoldings {
          id
          __typename
          displayData {
            id
            ticker
            displayName
          }
          strategyKey
          ...HoldingsHub_SortData
          ...HoldingsHubRow_HoldingData
        }
        strategyKeyOrder
        helpInfo {
          ...HoldingsHub_HelpInfoFragment
        }
        asOfDate
      }
    }
  }
`);

export const TopMovers = graphql(`
  query TopMovers {
    user {
      id
      _CACHE_ID
      topGainers: holdingsPrototype(limit: 5, sort: { sortBy: PERFORMANCE_ASC, sortKey: ONE_DAY }) {
        _CACHE_ID
        topMoversHelpInfo {
          ...TopMoversHelpInfo_Fragment
        }
        ...TopMoversCard_MoversFragment
      }
      topLosers: holdingsPrototype(limit: 5, sort: { sortBy: PERFORMANCE_DESC, sortKey: ONE_DAY }) {
        _CACHE_ID
        topMoversHelpInfo {
          ...TopMoversHelpInfo_Fragment
        }
        ...TopMoversCard_MoversFragment
      }
    }
  }
`);

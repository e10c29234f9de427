import { graphql } from '../generated/typed';

export const ManagedStocksOfferingScreenData_HoldingsSection = graphql(`
  fragment ManagedStocksOfferingScreenData_HoldingsSection on HoldingsSection {
    title
    body
    holdings {
      displayName
      subtitle
      imageAsset {
        ...ImageAssetFields_Fragment
      }
      ytdPerformance
    }
    disclosure {
      disclosureCopy
      title
      body
    }
  }
`);

export const ManagedStocksOfferingScreenData_RecentTradesSection = graphql(`
  fragment ManagedStocksOfferingScreenData_RecentTradesSection on RecentTradesSection {
    title
    body
    recentTrades {
      strategyDisplayName
      holdingDisplayName
      holdingInfoId
      holdingTicker
      strategyKey
      tradeAction
      tradeDescription
      prettyTradeDate
    }
  }
`);

export const WhatYouGetData_PerformanceDisclosureConfig = graphql(`
  fragment WhatYouGetData_PerformanceDisclosureConfig on WhatYouGetSection {
    performanceDisclosureConfig {
      title
      body
      strategyPerformanceConfig {
        strategyDisplayName
        performanceAsOfPrettyDate
        strategyPerformanceDisclosureBody
      }
    }
  }
`);

export const OfferingScreenData_WhatYouGetSection = graphql(`
  fragment OfferingScreenData_WhatYouGetSection on WhatYouGetSection {
    title
    ctaText
    menuStrategyOfferings {
      strategyDisplayName
      mandate
      strategyKey
      strategyIcon {
        ...ImageAssetFields_Fragment
      }
      performancePercent
      performancePeriod
    }
    ...WhatYouGetData_PerformanceDisclosureConfig
    performanceDisclosureConfig {
      disclosureCopy
    }
  }
`);

export const OfferingScreenData_VideoBannerConfig = graphql(`
  fragment OfferingScreenData_VideoBannerConfig on VideoBannerConfig {
    videoUrl
    videoThumbnailUrl
    videoTitle
    videoDescription
    videoDurationDisplay
  }
`);

export const MenuOfferingAllocationDrawerData_YourAllocationDrawer = graphql(`
  fragment MenuOfferingAllocationDrawerData_YourAllocationDrawer on YourManagedStocksAllocationDrawer {
    title
    subtitle
    assetBars {
      assetTypeKey
      amount
      color {
        ...UiColor_Fragment
      }
    }
  }
`);

export const ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment = graphql(`
  fragment ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment on GetManagedStocksOfferingScreenDataResponse {
    headerImage {
      ...ImageAssetFields_Fragment
    }
    offeringDescription
    yourInvestmentTeamSection {
      teamMembers {
        firstName
        lastName
        title
        biography
        headshot
        organizationId
        teamMemberId
      }
    }
    holdingsSection {
      ...ManagedStocksOfferingScreenData_HoldingsSection
    }
    recentTradesSection {
      ...ManagedStocksOfferingScreenData_RecentTradesSection
    }
    whatYouGetSection {
      ...OfferingScreenData_WhatYouGetSection
    }
    videoBannerConfig {
      ...OfferingScreenData_VideoBannerConfig
    }
    yourAllocationDrawer {
      ...MenuOfferingAllocationDrawerData_YourAllocationDrawer
    }
  }
`);

export const IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment = graphql(`
  fragment IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment on GetIndexInvestingOfferingScreenDataResponse {
    headerImage {
      ...ImageAssetFields_Fragment
    }
    offeringDescription
    diversifiedEtfsSection {
      body
      etfs {
        displayName
        imageUri {
          light
          dark
        }
        ticker
        holdingInfoId
      }
    }
    noAdvisoryFeesSection {
      imageUri {
        light
        dark
      }
    }
    reducedVolatilitySection {
      body
      imageUri {
        light
        dark
      }
      disclosure {
        disclosureCopy
        title
        body
      }
    }
    allocationDrawerSection {
      ...MenuOfferingAllocationDrawerData_YourAllocationDrawer
    }
    whatYouGetSection {
      ...OfferingScreenData_WhatYouGetSection
    }
    videoBannerConfig {
      ...OfferingScreenData_VideoBannerConfig
    }
  }
`);

export const VelorMenuFundingFlow_QueryFragment = graphql(`
  fragment VelorMenuFundingFlow_QueryFragment on Query {
    getManagedStocksOfferingScreenData {
      ...ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment
    }
    getIndexInvestingOfferingScreenData {
      ...IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment
    }
  }
`);

export const VelorMenuTransferScreen_Query = graphql(`
  query VelorMenuTransferScreen_Query {
    ...VelorMenuFundingFlow_QueryFragment
  }
`);

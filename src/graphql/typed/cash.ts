import { graphql } from '../generated/typed';

export const Header_Yieldbox_Fragment = graphql(`
  fragment Header_Yieldbox_Fragment on YieldboxPromoHeader {
    icon {
      ...IconFields_Fragment
    }
    title
    subtitle
  }
`);

export const Features_YieldboxPromo_Fragment = graphql(`
  fragment Features_YieldboxPromo_Fragment on YieldboxFeatures {
    header {
      ...Header_Yieldbox_Fragment
    }
    features
  }
`);

export const Eyebrow_Yieldbox_Fragment = graphql(`
  fragment Eyebrow_Yieldbox_Fragment on MoreInfoEyebrow {
    text
    icon {
      ...IconFields_Fragment
    }
  }
`);

export const YieldboxBasicMoreInfo_YieldboxPeformance_Fragment = graphql(`
  fragment YieldboxBasicMoreInfo_YieldboxPeformance_Fragment on BasicMoreInfo {
    _CACHE_ID
    eyebrow {
      text
      icon {
        ...IconFields_Fragment
      }
    }
    showCloseIcon
    title
    body
    detailsList {
      label
      value
    }
    fundInfoList {
      icon {
        ...ImageAssetFields_Fragment
      }
      title
      detailsList {
        label
        value
      }
    }
    footer
  }
`);

export const FundDetailsDrawer_FundMoreInfo = graphql(`
  fragment FundDetailsDrawer_FundMoreInfo on FundMoreInfo {
    titleImage {
      ...ImageAssetFields_Fragment
    }
    title
    body
    detailsList {
      label
      value
    }
    footer
  }
`);

export const YieldboxMoreInfo_YieldboxPerformance_Fragment = graphql(`
  fragment YieldboxMoreInfo_YieldboxPerformance_Fragment on MoreInfo {
    ... on BasicMoreInfo {
      ...YieldboxBasicMoreInfo_YieldboxPeformance_Fragment
    }
    ... on FundMoreInfo {
      ...FundDetailsDrawer_FundMoreInfo
    }
  }
`);

export const DataWidget_Yieldbox_Fragment = graphql(`
  fragment DataWidget_Yieldbox_Fragment on DataWidget {
    _CACHE_ID
    label
    value
    dataWidgetId
    fullWidthTitle
    moreInfo {
      ... on MoreInfoPrototype {
        _CACHE_ID
      }
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
    ctaOverride {
      destination
      prop
    }
  }
`);

export const Protection_Yieldbox_Fragment = graphql(`
  fragment Protection_Yieldbox_Fragment on YieldboxProtection {
    eyebrow {
      ...Eyebrow_Yieldbox_Fragment
    }
    header {
      ...Header_Yieldbox_Fragment
    }
    widgets {
      ...DataWidget_Yieldbox_Fragment
    }
    disclaimer
  }
`);

export const Taxes_YieldboxPromo_Fragment = graphql(`
  fragment Taxes_YieldboxPromo_Fragment on YieldboxTaxes {
    header {
      ...Header_Yieldbox_Fragment
    }
    image {
      ...ImageAssetFields_Fragment
    }
    disclaimer
  }
`);

export const YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment = graphql(`
  fragment YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment on YieldboxPerformance {
    _CACHE_ID
    totalBalance {
      _CACHE_ID
      balanceInfo {
        ...DataWidget_Yieldbox_Fragment
      }
      hasPendingTransaction
    }
    metrics {
      _CACHE_ID
      ...DataWidget_Yieldbox_Fragment
    }
    fullWidthMetrics {
      ...DataWidget_Yieldbox_Fragment
    }
  }
`);

export const Yield_Yieldbox_Fragment = graphql(`
  fragment Yield_Yieldbox_Fragment on YieldboxYield {
    _CACHE_ID
    funds {
      _CACHE_ID
      icon {
        ...ImageAssetFields_Fragment
      }
      yield
    }
    moreInfo {
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
    subtitle
    yield
    shieldUi {
      _CACHE_ID
      enabled
      marginBottomShield
    }
  }
`);

export const YieldboxFundRow_YieldboxPerformance = graphql(`
  fragment YieldboxFundRow_YieldboxPerformance on YieldboxFund {
    active
    displayName
    ticker
    yield
    logoUri {
      ...ImageAssetFields_Fragment
    }
    minimum
    moreInfo {
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
  }
`);

export const FundsSection_Yieldbox_Fragment = graphql(`
  fragment FundsSection_Yieldbox_Fragment on YieldboxFundsSection {
    _CACHE_ID
    title
    description
    funds {
      ...YieldboxFundRow_YieldboxPerformance
    }
    footer
  }
`);

export const YieldboxStatusSection_YieldboxPerformance_Fragment = graphql(`
  fragment YieldboxStatusSection_YieldboxPerformance_Fragment on YieldboxStatus {
    _CACHE_ID
    largeHeading
    yieldboxSubheaderPill {
      _CACHE_ID
      enabled
      text
      uiAction {
        ... on CustomUiAction {
          __typename
          customActionId
          _actionType
          params
        }
        ... on NavigateToScreenUiAction {
          __typename
          _actionType
          destination {
            screenId
            params
          }
        }
      }
    }
    eventType
    moreInfo {
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
  }
`);

export const SetYieldboxEnabled = graphql(`
  mutation SetYieldboxEnabled($input: SetYieldboxEnabledInput!) {
    setYieldboxEnabled(input: $input) {
      yieldboxEnabled
    }
  }
`);

export const uiYieldboxSettingsScreenQuery = graphql(`
  query uiYieldboxSettingsScreenQuery($input: YieldboxSettingsInput!) {
    yieldboxSettings(input: $input) {
      header {
        title
        subtitle
      }
      optOutConfirmation {
        ... on BasicMoreInfo {
          title
          body
        }
        ... on MoreInfoPrototype {
          _CACHE_ID
        }
      }
    }
  }
`);

export const YieldboxOptInIntro = graphql(`
  query YieldboxOptInIntro($input: YieldboxOptInInput!) {
    yieldboxOptInIntro(input: $input) {
      header {
        title
        subtitle
      }
      yield {
        _CACHE_ID
        yield
        icons {
          ...ImageAssetFields_Fragment
        }
      }
      howItWorks {
        steps {
          icon {
            ...IconFields_Fragment
          }
          text
        }
        header {
          title
          subtitle
        }
      }
      disclaimer
    }
  }
`);

export const UpdateUserInfoForYieldbox = graphql(`
  mutation UpdateUserInfoForYieldbox($input: UpdateUserInfoForYieldboxInput!) {
    updateUserInfoForYieldbox(input: $input) {
      currentAddressIsValid
      taxFilingStatus
      preTaxIncome
      address {
        _CACHE_ID
        line1
        line2
        city
        state
        zipCode
      }
    }
  }
`);

export const YieldboxOptInAgreements = graphql(`
  query YieldboxOptInAgreements($input: YieldboxOptInInput!) {
    yieldboxOptInAgreements(input: $input) {
      header {
        title
        subtitle
      }
      agreements
      rebalanceDisclaimer {
        title
        body
        moreInfo {
          ...YieldboxMoreInfo_YieldboxPerformance_Fragment
        }
      }
    }
  }
`);

export const YieldboxOptInConfirmation = graphql(`
  query YieldboxOptInConfirmation($input: YieldboxOptInInput!) {
    yieldboxOptInConfirmation(input: $input) {
      icons {
        ...IconFields_Fragment
      }
      color {
        ...UiColor_Fragment
      }
      header {
        title
        subtitle
      }
      timing
    }
  }
`);

export const YieldboxPromo_Query = graphql(`
  # eslint-disable-next-line @graphql-eslint/no-unused-variables
  query YieldboxPromo_Query($input: YieldboxPromoInput!) {
    yieldboxPromo(input: $input) {
      highestYield {
        _CACHE_ID
        ...Yield_Yieldbox_Fragment
      }
      header {
        ...Header_Yieldbox_Fragment
      }
      fundsSection {
        _CACHE_ID
        ...FundsSection_Yieldbox_Fragment
      }
      features {
        ...Features_YieldboxPromo_Fragment
      }
      taxes {
        ...Taxes_YieldboxPromo_Fragment
      }
      protection {
        ...Protection_Yieldbox_Fragment
      }
    }
  }
`);

export const YieldboxScreen_Query = graphql(`
  # eslint-disable-next-line @graphql-eslint/no-unused-variables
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

export const YieldboxTaxExplainer = graphql(`
  query YieldboxTaxExplainer($input: YieldboxTaxExplainerInput!) {
    yieldboxTaxExplainer(input: $input) {
      taxStep {
        header {
          title
          subtitle
        }

        breakdown {
          label
          value
        }

        breakdownTotal {
          label
          value
        }
        disclaimer
      }

      yieldStep {
        header {
          title
          subtitle
        }

        yield {
          ...Yield_Yieldbox_Fragment
        }
        disclaimer
        disclaimerDrawer {
          ctaLabel
          closeLabel
          disclaimer {
            ...RichText_ContentfulRichTextFragment
          }
          title
        }
      }

      fundStep {
        header {
          title
          subtitle
        }

        fundImage {
          ...ImageAssetFields_Fragment
        }
        fundTitle
        fundSubtitle

        breakdown {
          label
          value
        }

        breakdownTotal {
          label
          value
        }

        breakdownTotalMoreInfo {
          _CACHE_ID
          title
          body
        }

        disclaimer
      }
      iraDisclaimer
    }
  }
`);

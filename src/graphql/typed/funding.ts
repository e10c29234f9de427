import { graphql } from '../generated/typed';

export const AMLFromDeposit_Query = graphql(`
  query AMLFromDeposit_Query($accountId: String!, $amount: Float!, $sourceId: String!) {
    amlFromDeposit(accountId: $accountId, amount: $amount, sourceId: $sourceId) {
      inHold
      withdrawalAmount
      availableToWithdraw
      holdExpiration
    }
  }
`);

export const amlHoldInfo = graphql(`
  query amlHoldInfo($accountId: String!, $amount: Float!, $sourceId: String!) {
    aml(accountId: $accountId, amount: $amount, sourceId: $sourceId) {
      inHold
      availableToWithdraw
      holdExpiration
    }
  }
`);

export const AMLDrawer_Query = graphql(`
  query AMLDrawer_Query(
    $accountId: String!
    $withdrawalAmount: Float
    $withdrawalDate: Date
    $availableToWithdraw: Float
    $holdExpiration: Date
    $sourceId: String
  ) {
    amlDrawer(
      accountId: $accountId
      withdrawalAmount: $withdrawalAmount
      withdrawalDate: $withdrawalDate
      availableToWithdraw: $availableToWithdraw
      holdExpiration: $holdExpiration
      sourceId: $sourceId
    ) {
      title
      subtitle
      steps {
        title
        steps {
          title
          details
        }
      }
    }
  }
`);

export const AccountWithStrategies = graphql(`
  query AccountWithStrategies($accountId: String!) {
    account(accountId: $accountId) {
      _CACHE_ID
      accountId
      accountCapital {
        _CACHE_ID
        strategyCapital {
          _CACHE_ID
          strategyKey
          value
        }
      }
      cash
      accountLabel
      accountType
    }
    assetTypes(accountId: $accountId) {
      _CACHE_ID
      strategies {
        id
        strategyKey
        displayName
        icon {
          ...IconFields_Fragment
        }
        icons {
          ...IconFields_Fragment
        }
        characteristics {
          withdrawalFrequency
        }
      }
      ui {
        iconBackgroundColor {
          ... on UiColorLightDark {
            light
            dark
          }
          ... on UiColorDefault {
            default
          }
        }
      }
    }
  }
`);

export const AccountBank = graphql(`
  query AccountBank($accountId: String!) {
    account(accountId: $accountId) {
      _CACHE_ID
      accountId
      bankAccounts {
        _CACHE_ID
        id
        accountId
        sourceId
        bankAccountNumber
        bankAccountType
        bankLabel
        plaidVerificationStatus
        verificationMethod
        linkStatus
      }
    }
  }
`);

export const StrategyLiquidity = graphql(`
  query StrategyLiquidity {
    strategyInfos {
      id
      strategyKey
      characteristics {
        liquidity
      }
    }
  }
`);

export const AccountAndStrategies = graphql(`
  query AccountAndStrategies($accountId: String!) {
    account(accountId: $accountId) {
      _CACHE_ID
      accountId
      accountLabel
      strategies {
        _CACHE_ID
        strategyKey
        name
      }
    }
  }
`);

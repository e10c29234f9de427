import { graphql } from '../generated/typed';

export const StrategyReports_QueryFragment = graphql(`
  fragment StrategyReports_QueryFragment on Query {
    account(accountId: $accountId) {
      id
      accountCapital {
        id
        strategyCapital {
          id
          strategyKey
          reportsJSON
        }
      }
    }
  }
`);

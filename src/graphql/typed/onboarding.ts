import { graphql } from '../generated/typed';

export const OnboardingStrategyGroupings = graphql(`
  query OnboardingStrategyGroupings($accountId: String) {
    strategyGroupings(input: { accountId: $accountId }) {
      strategyGroupings {
        id
        strategyGroupingKey
        displayName
        description
        strategies {
          id
          strategyKey
          displayName
          subtitle
          mandate
          assetType
          hasScorecard
          icon {
            ...IconFields_Fragment
          }
          icons {
            ...IconFields_Fragment
          }
          appViewingPermissions {
            canViewStrategyDetail
          }
        }
        ui {
          iconBackgroundColor {
            ...UiColor_Fragment
          }
        }
      }
    }
  }
`);

import { type DocumentType, graphql } from '../../../../graphql/generated/typed';

export const StrategyCapitalFragment = graphql(`
  fragment AccountViewStrategyRow_StrategyCapitalFragment on StrategyCapital {
    id
    strategyKey
    value
    info {
      id
      displayName
      icon {
        ...IconFields_Fragment
      }
      icons {
        ...IconFields_Fragment
      }
      performanceTextOverride
      subtitle
    }
  }
`);

export type StrategyCapital = DocumentType<typeof StrategyCapitalFragment>;

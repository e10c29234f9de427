import { graphql } from '../generated/typed';

export const ComparisonCell_BenchmarkData = graphql(`
  fragment ComparisonCell_BenchmarkData on BenchmarkData {
    name
    percentChange
    sparkline {
      points {
        x
        y
      }
    }
  }
`);

export const BenchmarkComparison_StrategyBenchmark = graphql(`
  fragment BenchmarkComparison_StrategyBenchmark on StrategyBenchmark {
    id
    benchmark {
      ...ComparisonCell_BenchmarkData
    }
    strategy {
      name
      ...ComparisonCell_BenchmarkData
    }
  }
`);

export const BenchmarkInfoDrawer_HelpInfo = graphql(`
  fragment BenchmarkInfoDrawer_HelpInfo on StrategyBenchmarkHelpInfo {
    richText {
      ...RichText_ContentfulRichTextFragment
    }
  }
`);

export const DailyMarketSummary_InfoDrawer = graphql(`
  fragment DailyMarketSummary_InfoDrawer on DailyMarketSummary {
    disclosures {
      _CACHE_ID
      richText {
        ...RichText_ContentfulRichTextFragment
      }
    }
    dailyPushNotificationToggle {
      id
      ...PushToggleRow_NotificationToggle
    }
  }
`);

export const DailyBenchmarkComparisonQuery = graphql(`
  query DailyBenchmarkComparisonQuery {
    strategyBenchmarks {
      oneDay {
        ...BenchmarkComparison_StrategyBenchmark
      }
      helpInfo {
        ...BenchmarkInfoDrawer_HelpInfo
      }
      asOfDate
    }
  }
`);

export const DailyMarketSummary = graphql(`
  query DailyMarketSummary {
    dailyMarketSummary {
      commentary {
        _CACHE_ID
        title
        summary {
          ...RichText_ContentfulRichTextFragment
        }
        publishedAt
      }
      emptyState {
        mainText
        additionalText
        reason
      }
      ...DailyMarketSummary_InfoDrawer
    }
  }
`);

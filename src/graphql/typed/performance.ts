import { graphql } from '../generated/typed';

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

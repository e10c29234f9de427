import { graphql } from '../generated/typed';

export const ActivityList_Fragment = graphql(`
  fragment ActivityList_Fragment on UserActivity {
    activityId
    title
    externalActivityCategory
    internalActivityType
    lastUpdated
    accountId
    activityAccountType {
      displayName
      accountType
    }
    activityIcon {
      ...IconFields_Fragment
    }
    showNotification
    ... on RolloverUserActivity {
      rolloverCta
    }
    ... on AccountActionUserActivity {
      accountActionType
    }
    ... on YieldboxTransactionUserActivity {
      movementId
    }
  }
`);

export const ActivityCenterFilter_QueryFragment = graphql(`
  fragment ActivityCenterFilter_QueryFragment on ActivityCenterResponse {
    displayFilters {
      dateRangeFilters {
        displayName
        endDate
        startDate
      }
      externalActivityCategoryFilters {
        displayName
        externalActivityCategory
      }
      accountTypeFilters {
        accountType
        displayName
      }
      strategyFilters {
        movementStrategyKeys
        displayName
      }
    }
  }
`);

export const Activities = graphql(`
  query Activities($args: ActivityCenterInput) {
    activityCenter(args: $args) {
      id
      activities {
        ...ActivityList_Fragment
      }
      scheduledActivities {
        ...ActivityList_Fragment
      }
      ...ActivityCenterFilter_QueryFragment
    }
  }
`);

export const DistributionPaymentDetail = graphql(`
  query DistributionPaymentDetail($dividendPaymentId: String!) {
    distributionPaymentDetails(dividendPaymentId: $dividendPaymentId) {
      header
      subheader
      timelineSteps {
        title
        details
        isCompleted
        isHidden
        isWarning
        highlightText
      }
      orderDetails {
        title
        details {
          label
          value
        }
      }
    }
  }
`);

export const InterestPaymentDetail = graphql(`
  query InterestPaymentDetail($interestPaymentId: String!) {
    interestPaymentDetails(interestPaymentId: $interestPaymentId) {
      header
      subheader
      timelineSteps {
        title
        details
        isCompleted
        isHidden
        isWarning
        highlightText
      }
      orderDetails {
        title
        details {
          label
          value
        }
      }
    }
  }
`);

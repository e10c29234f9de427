import { graphql } from '../generated/typed';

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

import { graphql } from '../../../graphql/generated/typed';

// The promotion preloads the first two queries. The cache only serves them for the same variables.

export const anyAccount = { input: { accountId: '' } };

export const YieldboxOptInIntroQuery = graphql(`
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

export const YieldboxOptInAgreementsQuery = graphql(`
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

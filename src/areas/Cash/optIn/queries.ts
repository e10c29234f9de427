import { graphql } from '../../../graphql/generated/typed';

// The promotion asks for the first two ahead: only with the same variables are they there then.

export const forAnyAccount = { input: { accountId: '' } };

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

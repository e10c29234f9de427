import { type DocumentType, graphql } from '../../../../graphql/generated/typed';

export const YieldboxTaxExplainer = graphql(`
  query YieldboxTaxExplainer($input: YieldboxTaxExplainerInput!) {
    yieldboxTaxExplainer(input: $input) {
      taxStep {
        header {
          title
          subtitle
        }

        breakdown {
          label
          value
        }

        breakdownTotal {
          label
          value
        }
        disclaimer
      }

      yieldStep {
        header {
          title
          subtitle
        }

        yield {
          ...Yield_Yieldbox_Fragment
        }
        disclaimer
        disclaimerDrawer {
          ctaLabel
          closeLabel
          disclaimer {
            ...RichText_ContentfulRichTextFragment
          }
          title
        }
      }

      fundStep {
        header {
          title
          subtitle
        }

        fundImage {
          ...ImageAssetFields_Fragment
        }
        fundTitle
        fundSubtitle

        breakdown {
          label
          value
        }

        breakdownTotal {
          label
          value
        }

        breakdownTotalMoreInfo {
          _CACHE_ID
          title
          body
        }

        disclaimer
      }
      iraDisclaimer
    }
  }
`);

export type Explainer = NonNullable<DocumentType<typeof YieldboxTaxExplainer>['yieldboxTaxExplainer']>;

/*
 * Builds the index investing page from one masked fragment: the shared offering layout outside,
 * and inside it the strategies, fees, volatility, funds and questions in that order. Each optional
 * part is wrapped in a section that gets its data as the source, and the parts unmask or read
 * their own piece. One scroll object, created here, is handed to the layout.
 */
import { useState } from 'react';

import { settings } from '../../../../core/config/settings';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { FaqTopic } from '../../../../graphql/generated/schema';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { FAQSection } from '../../../../sdui/faq/FAQSection';
import { OfferedStrategies } from '../OfferedStrategies';
import { OfferingSection } from '../OfferingSection';
import { createOfferingScroll } from '../useOfferingScroll';
import { OfferingScreenSectionSpacer, VelorOfferingLayout } from '../VelorOfferingLayout';
import { DiversifiedETFs } from './DiversifiedETFs';
import { NoAdvisoryFees, ReducedVolatility } from './illustratedSections';

/**
 * The nested fragments belong to the components that draw them and stay masked here. Fields
 * selected directly, such as the image URIs, are read by this page's own sections, which pick
 * light or dark by theme mode.
 */
const IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment = graphql(`
  fragment IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment on GetIndexInvestingOfferingScreenDataResponse {
    headerImage {
      ...ImageAssetFields_Fragment
    }
    offeringDescription
    diversifiedEtfsSection {
      body
      etfs {
        displayName
        imageUri {
          light
          dark
        }
        ticker
        holdingInfoId
      }
    }
    noAdvisoryFeesSection {
      imageUri {
        light
        dark
      }
    }
    reducedVolatilitySection {
      body
      imageUri {
        light
        dark
      }
      disclosure {
        disclosureCopy
        title
        body
      }
    }
    allocationDrawerSection {
      ...MenuOfferingAllocationDrawerData_YourAllocationDrawer
    }
    whatYouGetSection {
      ...OfferingScreenData_WhatYouGetSection
    }
    videoBannerConfig {
      ...OfferingScreenData_VideoBannerConfig
    }
  }
`);

const SUBTITLE = 'Diversified stock and bond ETFs designed to track broader market returns, without advisory fees.';

type IndexInvestingScreenProps = {
  indexInvestingScreenDataFragment: FragmentType<
    typeof IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment
  >;
  /**
   * Handed on to the layout; the page itself doesn't call it.
   */
  onTapInvest: () => void;
};

export const IndexInvestingScreen = ({ indexInvestingScreenDataFragment, onTapInvest }: IndexInvestingScreenProps) => {
  const {
    headerImage,
    whatYouGetSection,
    noAdvisoryFeesSection,
    reducedVolatilitySection,
    diversifiedEtfsSection,
    allocationDrawerSection,
    videoBannerConfig,
  } = getFragmentData(
    IndexInvestingOfferingScreen_GetIndexInvestingOfferingScreenDataResponseFragment,
    indexInvestingScreenDataFragment,
  );
  // The function is passed, not called, so React runs it once on mount and keeps its result.
  // Calling it in the render would make a new scroll object each time and lose the link to the
  // earlier one.
  const [scroll] = useState(createOfferingScroll);
  // The "!" assertions rely on OfferingSection leaving its children out when the source is null:
  // the inner components read fields of their section without a check. An empty list of funds is
  // turned into a null source, because a heading without cards would otherwise remain. The spacers
  // sit inside the sections so that a gap belongs to its section.
  return (
    <VelorOfferingLayout
      title="Index Investing"
      subtitle={SUBTITLE}
      image={headerImage}
      fallbackImage={settings.offeringPictures.indexInvesting}
      videoConfig={videoBannerConfig}
      onTapInvest={onTapInvest}
      scroll={scroll}
    >
      <OfferedStrategies section={whatYouGetSection} allocation={allocationDrawerSection}>
        <OfferingScreenSectionSpacer />
      </OfferedStrategies>
      <OfferingSection feature="fees" source={noAdvisoryFeesSection}>
        <NoAdvisoryFees section={noAdvisoryFeesSection!} />
        <OfferingScreenSectionSpacer />
      </OfferingSection>
      <OfferingSection feature="volatility" source={reducedVolatilitySection}>
        <ReducedVolatility section={reducedVolatilitySection!} />
        <OfferingScreenSectionSpacer />
      </OfferingSection>
      <OfferingSection feature="funds" source={diversifiedEtfsSection?.etfs?.length ? diversifiedEtfsSection : null}>
        <DiversifiedETFs section={diversifiedEtfsSection!} />
        <OfferingScreenSectionSpacer />
      </OfferingSection>
      <VelorPadded horizontalOnly useFlex={false}>
        <FAQSection topic={FaqTopic.INDEX_INVESTING} variant="centered" />
      </VelorPadded>
    </VelorOfferingLayout>
  );
};

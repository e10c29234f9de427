import { useState } from 'react';

import { settings } from '../../../../core/config/settings';
import { useLightOrDark } from '../../../../design/foundations/theme/colors';
import { useGetAssetUriFromFieldsFragment } from '../../../../design/server/SduiImage';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { FaqTopic } from '../../../../graphql/generated/schema';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { FAQSection } from '../../../../sdui/faq/FAQSection';
import { MenuOfferingAllocationDrawer } from '../drawers/MenuOfferingAllocationDrawer';
import { OfferingSection } from '../OfferingSection';
import { createOfferingScroll } from '../useOfferingScroll';
import { OfferingScreenSectionSpacer, VelorOfferingLayout } from '../VelorOfferingLayout';
import { WhatYouGet } from '../WhatYouGet';
import { DiversifiedETFs } from './DiversifiedETFs';
import { NoAdvisoryFees, ReducedVolatility } from './illustratedSections';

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
  const { light, dark } = settings.offeringPictures.indexInvesting;
  const usualImage = useLightOrDark(light, dark);
  const imageUri = useGetAssetUriFromFieldsFragment()(headerImage) || usualImage;
  const [isOpen, setOpen] = useState(false);
  const [scroll] = useState(createOfferingScroll);
  return (
    <VelorOfferingLayout
      title="Index Investing"
      subtitle={SUBTITLE}
      imageUri={imageUri}
      videoConfig={videoBannerConfig}
      onTapInvest={onTapInvest}
      scroll={scroll}
    >
      <OfferingSection feature="strategies" source={whatYouGetSection}>
        <WhatYouGet whatYouGetFragment={whatYouGetSection!} onClickCTA={() => setOpen(true)} />
        <OfferingScreenSectionSpacer />
      </OfferingSection>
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
      <OfferingSection feature="allocation" source={allocationDrawerSection}>
        <MenuOfferingAllocationDrawer
          drawerFragment={allocationDrawerSection!}
          isDrawerOpen={isOpen}
          onDismiss={() => setOpen(false)}
        />
      </OfferingSection>
    </VelorOfferingLayout>
  );
};

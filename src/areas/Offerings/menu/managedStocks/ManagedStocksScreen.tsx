/*
 * Lays out the Managed Stocks offering page from one fragment: strategies, positions, trades, team
 * and questions, in that order. Each section component gets its own part of the data. One scroll
 * object links the layout with the trades: the layout receives it, useWasReached watches it, and
 * the result tells RecentTrades when to appear.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { settings } from '../../../../core/config/settings';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { FaqTopic } from '../../../../graphql/generated/schema';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { FAQSection } from '../../../../sdui/faq/FAQSection';
import { OfferedStrategies } from '../OfferedStrategies';
import { OfferingSection } from '../OfferingSection';
import { createOfferingScroll, useWasReached } from '../useOfferingScroll';
import { OfferingScreenSectionSpacer, VelorOfferingLayout } from '../VelorOfferingLayout';
import { ManagedStocksPositions } from './ManagedStocksPositions';
import { RecentTrades } from './RecentTrades';
import { YourInvestmentTeam } from './YourInvestmentTeam';

/**
 * Sections with a spread fragment stay opaque here and are read by the component that declares the
 * fragment. The team's fields are listed directly, so YourInvestmentTeam takes plain data.
 */
const ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment = graphql(`
  fragment ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment on GetManagedStocksOfferingScreenDataResponse {
    headerImage {
      ...ImageAssetFields_Fragment
    }
    offeringDescription
    yourInvestmentTeamSection {
      teamMembers {
        firstName
        lastName
        title
        biography
        headshot
        organizationId
        teamMemberId
      }
    }
    holdingsSection {
      ...ManagedStocksOfferingScreenData_HoldingsSection
    }
    recentTradesSection {
      ...ManagedStocksOfferingScreenData_RecentTradesSection
    }
    whatYouGetSection {
      ...OfferingScreenData_WhatYouGetSection
    }
    videoBannerConfig {
      ...OfferingScreenData_VideoBannerConfig
    }
    yourAllocationDrawer {
      ...MenuOfferingAllocationDrawerData_YourAllocationDrawer
    }
  }
`);

/** Distance from the top at which the trades appear. */
const TRADES_DISTANCE = 440;

type ManagedStocksScreenProps = {
  managedStocksScreenDataFragment: FragmentType<
    typeof ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment
  >;
  onTapInvest: () => void;
};

export const ManagedStocksScreen = ({ managedStocksScreenDataFragment, onTapInvest }: ManagedStocksScreenProps) => {
  const {
    headerImage,
    offeringDescription,
    whatYouGetSection,
    holdingsSection,
    recentTradesSection,
    yourInvestmentTeamSection,
    videoBannerConfig,
    yourAllocationDrawer,
  } = getFragmentData(
    ManagedStocksOfferingScreen_GetManagedStocksOfferingScreenDataResponseFragment,
    managedStocksScreenDataFragment,
  );
  // The function is passed uncalled, so React runs it on the first render only. The object must
  // stay the same between renders, because it holds the offset and sizes, and useWasReached
  // subscribes to it.
  const [scroll] = useState(createOfferingScroll);
  // For trades whose top is at 1000, the flag turns true when the offset passes 560, or earlier if
  // the page reaches its end. It stays false until measureTrades has delivered a top other than 0.
  const [areTradesNear, measureTrades] = useWasReached(scroll, TRADES_DISTANCE);
  // The assertions on nullable sections only satisfy the types: the elements are created even for
  // a null section, but their components run only if OfferingSection renders its children. The
  // View around the trades reports its y relative to its parent, so a further wrapper would change
  // what the distance means.
  return (
    <VelorOfferingLayout
      title="Managed Stocks"
      subtitle={offeringDescription}
      image={headerImage}
      fallbackImage={settings.offeringPictures.managedStocks}
      videoConfig={videoBannerConfig}
      onTapInvest={onTapInvest}
      scroll={scroll}
    >
      <OfferedStrategies section={whatYouGetSection} allocation={yourAllocationDrawer} />
      <OfferingScreenSectionSpacer />
      <OfferingSection feature="positions" source={holdingsSection}>
        <ManagedStocksPositions holdingsSectionFragment={holdingsSection!} />
        <OfferingScreenSectionSpacer />
      </OfferingSection>
      <OfferingSection feature="trades" source={recentTradesSection}>
        <View onLayout={measureTrades}>
          <RecentTrades recentTradesSectionFragment={recentTradesSection!} animate={areTradesNear} />
          <OfferingScreenSectionSpacer />
        </View>
      </OfferingSection>
      <OfferingSection feature="team" source={yourInvestmentTeamSection}>
        <YourInvestmentTeam section={yourInvestmentTeamSection!} />
        <OfferingScreenSectionSpacer />
      </OfferingSection>
      <VelorPadded horizontalOnly useFlex={false}>
        <FAQSection topic={FaqTopic.MANAGED_STOCKS} variant="centered" />
      </VelorPadded>
    </VelorOfferingLayout>
  );
};

import { useCallback, useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useUserState } from '../../../core/user/selectors';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Page } from '../../../design/widgets/page/Page';
import { RetirementRolloverActivitySection } from '../account/retirement/RetirementRolloverActivitySection';
import { HomeBanners } from '../banners/HomeBanners';
import { PortfolioPromptsMap } from '../banners/portfolioPrompts';
import { useOnPull } from '../useOnPull';
import { HomeScreenAppBar } from './appBar/HomeScreenAppBar';
import { HomeScreenSectionList } from './HomeScreenSectionList';
import type { Home } from './types';

interface SectionsHomeScreenProps {
  home: Home;
  accountId: string;
  refetch: () => Promise<unknown>;
}

const portfolioPrompts: readonly string[] = Object.values(PortfolioPromptsMap);

/** The home that the service composes of sections. */
export const SectionsHomeScreen = ({ home: { sections, faqItems }, accountId, refetch }: SectionsHomeScreenProps) => {
  const onPull = useOnPull();
  const pull = useCallback(() => {
    onPull();
    return refetch();
  }, [onPull, refetch]);
  const [isScrolled, setIsScrolled] = useState(false);
  const isClient = useUserState() === 'client';
  const visible = useMemo(
    () => (sections ?? []).filter(({ sectionId }) => !isClient || !portfolioPrompts.includes(sectionId)),
    [sections, isClient],
  );
  const followScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setIsScrolled(nativeEvent.contentOffset.y > 0),
    [],
  );
  const rollovers = useMemo(
    () =>
      !isClient && accountId ? (
        <VelorPadded horizontalOnly useFlex={false}>
          <RetirementRolloverActivitySection accountId={accountId} />
          <Spacer.V spacing={4} />
        </VelorPadded>
      ) : null,
    [isClient, accountId],
  );
  return (
    <Page
      showAnnouncement
      noScroll
      Header={<HomeScreenAppBar showDivider={isScrolled} faqItems={faqItems} />}
      Body={
        <>
          <HomeBanners />
          <HomeScreenSectionList
            sections={visible}
            accountId={accountId}
            onRefresh={pull}
            scrollHandler={followScroll}
            headerContent={rollovers}
            showDisclosures
          />
        </>
      }
    />
  );
};

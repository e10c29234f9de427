import { memo, type ReactNode } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, RefreshControl } from 'react-native';

import { SectionSeparatorSpacer } from '../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { Disclosures } from '../../../design/widgets/basics/Disclosures';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { HomeScreenUiSection } from './HomeScreenUiSection';
import type { HomeSection } from './types';

interface HomeScreenSectionListProps {
  sections: HomeSection[];
  accountId: string;
  onRefresh: () => Promise<unknown>;
  scrollHandler: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollEnabled?: boolean;
  showDisclosures?: boolean;
  /** Drawn below the header section. */
  headerContent?: ReactNode;
}

const ListEnd = ({ showDisclosures }: Pick<HomeScreenSectionListProps, 'showDisclosures'>) =>
  showDisclosures ? (
    <VelorPadded useFlex={false}>
      <Disclosures />
    </VelorPadded>
  ) : (
    <Spacer.V spacing={5} />
  );

export const HomeScreenSectionList = memo(
  ({
    sections,
    accountId,
    onRefresh,
    scrollHandler,
    scrollEnabled = true,
    showDisclosures,
    headerContent,
  }: HomeScreenSectionListProps) => {
    const tint = useColorSetting_DEPRECATED('velorHighlight');
    // The page shows a failure itself.
    const refresh = () => void onRefresh().catch(() => {});
    return (
      <FlatList
        data={sections}
        keyExtractor={({ sectionId }) => sectionId}
        renderItem={({ item, index }) => (
          <>
            <HomeScreenUiSection section={item} isLast={index === sections.length - 1} accountId={accountId} />
            {item.__typename === 'UiHomeScreenHeader' && headerContent}
          </>
        )}
        ListHeaderComponent={SectionSeparatorSpacer}
        ListFooterComponent={<ListEnd showDisclosures={showDisclosures} />}
        scrollEnabled={scrollEnabled}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} tintColor={tint} colors={[tint]} />}
      />
    );
  },
);

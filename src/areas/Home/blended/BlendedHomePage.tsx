import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useFeatureFlag } from '../../../core/flags/reads';
import { useColor } from '../../../design/foundations/theme/colors';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { AppConfigHomeBannerHandler } from '../banners/AppConfigHomeBannerHandler';
import { HomeBanners } from '../banners/HomeBanners';
import { ReservedSpace } from '../ReservedSpace';
import { useOnPull } from '../useOnPull';
import { BlendedHomeContentCard } from './content/BlendedHomeContentCard';
import { BlendedHomeHeader } from './header/BlendedHomeHeader';

type BlendedHomePageProps = PropsWithChildren<{ refetchHome: () => Promise<unknown>; isTotalShown: boolean }>;

export const BlendedHomePage = ({ refetchHome, isTotalShown, children }: BlendedHomePageProps) => {
  const onPull = useOnPull();
  const isRefreshable = useFeatureFlag('refreshable-home', false);
  const [isScrolled, setIsScrolled] = useState(false);
  const lineColor = useColor('surface.divider');
  return (
    <PageContainer
      name="BlendedHomeScreen"
      refreshable={isRefreshable}
      refresh={refetchHome}
      onPull={onPull}
      autoRefreshOnForeground={isRefreshable}
    >
      <Templates.Basic>
        <TemplateElements.Header
          appBarType="none"
          style={[styles.header, { borderBottomColor: isScrolled ? lineColor : 'transparent' }]}
        >
          <BlendedHomeHeader />
        </TemplateElements.Header>
        <ReservedSpace name="BANNERS" isTotalShown={isTotalShown}>
          <HomeBanners />
        </ReservedSpace>
        <TemplateElements.Body
          scrollProps={{
            onScroll: ({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0),
            scrollEventThrottle: 16,
          }}
        >
          <ReservedSpace name="CARDS" isTotalShown={isTotalShown}>
            <AppConfigHomeBannerHandler />
            <BlendedHomeContentCard />
          </ReservedSpace>
          {children}
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ header: { borderBottomWidth: 1 } });

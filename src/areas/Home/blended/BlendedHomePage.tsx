import type { PropsWithChildren } from 'react';

import { useFeatureFlag } from '../../../core/flags/reads';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { AppConfigHomeBannerHandler } from '../banners/AppConfigHomeBannerHandler';
import { HomeBanners } from '../banners/HomeBanners';
import { BlendedHomeContentCard } from './content/BlendedHomeContentCard';
import { BlendedHomeHeader } from './header/BlendedHomeHeader';

type BlendedHomePageProps = PropsWithChildren<{ refetchHome: () => Promise<unknown> }>;

export const BlendedHomePage = ({ refetchHome, children }: BlendedHomePageProps) => {
  const isRefreshable = useFeatureFlag('refreshable-home', false);
  return (
    <PageContainer
      name="BlendedHomeScreen"
      refreshable={isRefreshable}
      refresh={refetchHome}
      autoRefreshOnForeground={isRefreshable}
    >
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <BlendedHomeHeader />
        </TemplateElements.Header>
        <HomeBanners />
        <TemplateElements.Body>
          <AppConfigHomeBannerHandler />
          <BlendedHomeContentCard />
          {children}
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

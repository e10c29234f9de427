import type { ReactNode } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { ExitScreenType } from '../../../graphql/generated/schema';
import { HeaderSection, SubtitleSection } from './header';
import type { RolloverPage } from './page';
import { RolloverTopRow } from './RolloverTopRow';

export const RolloverLoading = ({ name }: { name: string }) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <Spinner flex={1} />
    </Templates.Basic>
  </PageContainer>
);

const home = { exitScreenType: ExitScreenType.GO_HOME };

type RolloverFailedProps = { name: string; retry: () => unknown; subtitle?: string };

export const RolloverFailed = ({
  name,
  retry,
  subtitle = 'Our team has been notified and will fix this soon.',
}: RolloverFailedProps) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        <AppBar.MultiRow
          title="Error loading page"
          subtitle={subtitle}
          BackRowCTA={<RolloverTopRow exitButtonInfo={home} />}
        />
      </TemplateElements.Header>
      <TemplateElements.Body />
      <TemplateElements.Footer>
        <VDLButton variant="primary" text="Try Again" onPress={() => void retry()} />
      </TemplateElements.Footer>
    </Templates.Basic>
  </PageContainer>
);

type RolloverShellProps = {
  name: string;
  page: RolloverPage;
  exitButtonInfo?: RolloverPage['exitButtonInfo'];
  footer?: ReactNode;
  children: ReactNode;
};

/** Common frame of all rollover pages that the service composes. */
export const RolloverShell = ({
  name,
  page,
  exitButtonInfo = page.exitButtonInfo,
  footer,
  children,
}: RolloverShellProps) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        <RolloverTopRow exitButtonInfo={exitButtonInfo} helpButtonInfo={page.helpButtonInfo} />
      </TemplateElements.Header>
      <TemplateElements.Body>
        {page.title ? <HeaderSection titleText={page.title} headerIcons={page.headerIcons} /> : null}
        {page.subtitle ? <SubtitleSection subtitleText={page.subtitle} /> : null}
        {children}
        <Spacer.V spacing={8} />
      </TemplateElements.Body>
      {footer}
    </Templates.Basic>
  </PageContainer>
);

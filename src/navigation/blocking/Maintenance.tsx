import { MAIL_TO_SUPPORT_EMAIL, SUPPORT_EMAIL } from '../../core/links';
import { VelorHighlight } from '../../design/foundations/text/Text';
import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { VelorLink } from '../../design/widgets/basics/VelorLink';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import { Splash } from './layouts';

const header = (
  <Splash.Header>
    <VelorHighlight>Hang tight.</VelorHighlight> We&apos;re currently doing some maintenance.
  </Splash.Header>
);

const body = (
  <>
    Email us at <VelorLink title={SUPPORT_EMAIL} href={MAIL_TO_SUPPORT_EMAIL} /> if you have any urgent needs.
  </>
);

export const Maintenance = () => (
  <PageContainer name="Maintenance">
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        <AppBar.LogoRow />
      </TemplateElements.Header>
      <TemplateElements.Body disableScroll style={{ justifyContent: 'center' }}>
        <Splash header={header} title="Check back soon." body={body} />
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);

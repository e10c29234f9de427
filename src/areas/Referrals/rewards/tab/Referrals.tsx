import { byDesign } from '../../../../design/foundations/byDesign';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../../design/widgets/page/templates';
import { useCanGoBack } from '../../../../navigation/hooks';
import { BigHeader } from './BigHeader';
import { SduiReferralScreen } from './SduiReferralScreen';
import { ViewHistoryButton } from './ViewHistoryButton';

/** In the newer design, the history button is part of the header picture. */
const Title = byDesign(
  () => <BigHeader title="Rewards" CTA={<ViewHistoryButton />} />,
  () => null,
);

/** The "Rewards" tab. Also opens as a separate page above others. */
export const Referrals = () => (
  <PageContainer name="referrals-v2-dashboard">
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        {useCanGoBack() && <AppBar.ConnectedBackRow />}
        <Title />
      </TemplateElements.Header>
      <TemplateElements.Body>
        <SduiReferralScreen />
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);

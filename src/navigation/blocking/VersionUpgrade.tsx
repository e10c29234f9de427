import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import { NewSplash } from './layouts';
import { openAppStore } from './openAppStore';

export const VersionUpgrade = () => (
  <PageContainer name="Version Upgrade">
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        <AppBar.Empty />
      </TemplateElements.Header>
      <TemplateElements.Body style={{ alignItems: 'center' }}>
        <NewSplash
          header="Please update your version of Velor"
          body="This version of the Velor app has been retired. To get access to all the great new Velor features, please download the latest version."
        />
      </TemplateElements.Body>
      <TemplateElements.Footer>
        <Buttons.Primary active text="Update My Velor App" onPress={() => void openAppStore()} />
      </TemplateElements.Footer>
    </Templates.Basic>
  </PageContainer>
);

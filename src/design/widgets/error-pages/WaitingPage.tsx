import { AppBar } from '../app-bar/AppBar';
import { PageContainer } from '../page/PageContainer';
import { TemplateElements, Templates } from '../page/templates';
import { type Waited, Waiting } from './Waiting';

type WaitingPageProps = {
  /** Under which recordings know the page. */
  name: string;
  query: Waited;
  onBack?: () => void;
};

/** A page that has nothing to show yet. One can always go back from it. */
export const WaitingPage = ({ name, query, onBack }: WaitingPageProps) => (
  <PageContainer name={name}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        {onBack ? <AppBar.BackRow onBackPress={onBack} /> : <AppBar.ConnectedBackRow />}
      </TemplateElements.Header>
      <TemplateElements.Body>
        <Waiting {...query} />
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);

import { AppBar } from '../app-bar/AppBar';
import { PageContainer } from '../page/PageContainer';
import { TemplateElements, Templates } from '../page/templates';
import { type Waited, Waiting } from './Waiting';

type WaitingPageProps = {
  /** Name of the page in session recordings. */
  name: string;
  query: Waited;
  onBack?: () => void;
};

/** A page whose data is loading or failed to load. It always has a way back. */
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

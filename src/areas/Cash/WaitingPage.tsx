import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import { useGoBack } from '../../navigation/hooks';
import { type Waited, Waiting } from './shared/Waiting';

type WaitingPageProps = {
  /** Under which recordings know the page. */
  name: string;
  query: Waited;
  onBack?: () => void;
};

/** A page that has nothing to show yet. One can always go back from it. */
export const WaitingPage = ({ name, query, onBack }: WaitingPageProps) => {
  const goBack = useGoBack();
  return (
    <PageContainer name={name}>
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.BackRow onBackPress={onBack ?? goBack} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <Waiting {...query} />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

import type { Thunk } from '../core/store/types';
import { AppBar } from '../design/widgets/app-bar/AppBar';
import { PageContainer } from '../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../design/widgets/page/templates';
import { VelorText } from '../design/foundations/text/Text';
import { useCanGoBack } from '../navigation/hooks';
import type { RouteMap, ScreenOptions, ScreenProps } from '../navigation/router/navigator';
import { showAlert } from '../platform/alert';

// What stands in for the parts of an area until they are built.

/** Stands in for every page that does not exist yet. One page holds all the modals. */
export const NotBuiltPage = ({ navigation: { state } }: ScreenProps<'GlobalModal'>) => (
  <PageContainer name={state.routeName}>
    <Templates.Basic>
      <TemplateElements.Header appBarType="none">
        {useCanGoBack() ? <AppBar.ConnectedBackRow /> : <AppBar.Empty />}
        <AppBar.TitleRow title={state.params?.modalType ?? state.routeName} />
      </TemplateElements.Header>
      <TemplateElements.Body>
        <VelorText.BodyOne color="text.secondary">This page is not built yet.</VelorText.BodyOne>
      </TemplateElements.Body>
    </Templates.Basic>
  </PageContainer>
);

export const notBuiltPages = (names: readonly string[], navigationOptions: ScreenOptions = {}): RouteMap =>
  Object.fromEntries(names.map((name) => [name, { screen: NotBuiltPage, navigationOptions }]));

export const notBuiltLoad = (): Thunk<Promise<void>> => async () => {};

/** For what has no page of its own: a press never goes without an answer. */
export const tellNotBuilt = (what: string) => (): Thunk => () => showAlert(`${what} is not built yet.`);

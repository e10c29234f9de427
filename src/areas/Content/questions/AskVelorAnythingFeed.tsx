import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useSyncStatusBarOnNavigationFocus } from '../../../design/foundations/theme/statusBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { ErrorComponent } from '../../../design/widgets/error-pages/FullScreenError';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { TabBar } from '../../../design/widgets/tabs/TabBar';
import { TabView } from '../../../design/widgets/tabs/TabView';
import { useTabState } from '../../../design/widgets/tabs/useTabState';
import { type AskVelorFeedItemFragment, useAskVelorFeedQuery } from '../../../graphql/generated/operations';
import { useNavigationFocus } from '../../../navigation/hooks';
import { ContentNavHeader } from '../ContentNavHeader';
import { AskVelorList } from '../shared/questions/AskVelorList';
import { toAskVelorThread } from '../shared/questions/askVelorThread';
import { FEED } from './feed.data';
import { PencilButton } from './questionButtons';

const tabs = [
  { key: 'public', title: 'Recently Answered' },
  { key: 'myQuestions', title: 'My Questions' },
];

type FeedItems = readonly (AskVelorFeedItemFragment | null)[] | null;

const Questions = ({ items, emptyMessage }: { items: FeedItems; emptyMessage: string }) => (
  <AskVelorList
    takes={(items ?? []).flatMap((item) => toAskVelorThread(item) ?? [])}
    emptyMessage={emptyMessage}
    variant="preview"
  />
);

/** Recently answered questions, and the investor's own. */
export const AskVelorAnythingFeed = () => {
  const { data, loading, error, refetch } = useAskVelorFeedQuery({ variables: FEED });
  const { tabState, setTabIndex } = useTabState(tabs);
  useSyncStatusBarOnNavigationFocus(useNavigationFocus());
  const { inbox = null, myQuestions = null } = data?.AskVelorAnything ?? {};
  if (!inbox && !myQuestions)
    return loading ? <LoadingComponent /> : <ErrorComponent error={error} refetch={refetch} />;
  return (
    <VelorBackground>
      <ContentNavHeader title="Ask Velor Anything" />
      <TabView
        navigationState={tabState}
        onIndexChange={setTabIndex}
        renderTabBar={(slot) => <TabBar {...slot} />}
        renderScene={({ route }) =>
          route.key === 'public' ? (
            <Questions items={inbox} emptyMessage="No questions have recently been answered." />
          ) : (
            <Questions
              items={myQuestions}
              emptyMessage="You have not yet submitted a question for Ask Velor Anything."
            />
          )
        }
      />
      <SafeAreaView edges={['bottom']} style={styles.foot}>
        <View style={styles.button}>
          <PencilButton />
        </View>
      </SafeAreaView>
    </VelorBackground>
  );
};

const styles = StyleSheet.create({
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'flex-end', pointerEvents: 'box-none' },
  button: { margin: 12 },
});

import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { VelorText } from '../../../design/foundations/text/Text';
import { useSyncStatusBarOnNavigationFocus } from '../../../design/foundations/theme/statusBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { ErrorComponent } from '../../../design/widgets/error-pages/FullScreenError';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { useAskVelorQuestionByIdQuery } from '../../../graphql/generated/operations';
import { useNavigationFocus } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { ContentNavHeader } from '../ContentNavHeader';
import { endEngagement } from '../shared/engagement/engagement';
import { type AskVelorThread, toAskVelorThread } from '../shared/questions/askVelorThread';
import { useAskVelorAnything } from '../shared/questions/useAskVelorAnything';
import { FullTake } from './FullTake';

const FullQuestion = ({ item }: { item: AskVelorThread }) => {
  const { trackVelorTakeViewed } = useAskVelorAnything();
  useEffect(() => void trackVelorTakeViewed(item.questionId), [trackVelorTakeViewed, item.questionId]);
  return <FullTake question={item.question} replies={item.replies} />;
};

/** One question with all of its answers. */
export const MivoQuestionViewer = ({ navigation }: ScreenProps<'Content/MivoQuestionViewer'>) => {
  const dispatch = useDispatch();
  const questionId = navigation.getParam('questionId') ?? '';
  const { data, loading, error, refetch } = useAskVelorQuestionByIdQuery({ variables: { questionId } });
  useSyncStatusBarOnNavigationFocus(useNavigationFocus());
  if (!data) return loading ? <LoadingComponent /> : <ErrorComponent error={error} refetch={refetch} />;
  const thread = toAskVelorThread(data.AskVelorAnything?.byId ?? null);
  const end = () => void logFailure(dispatch(endEngagement(questionId, 'Content/MivoQuestionViewer')));
  return (
    <VelorBackground>
      <ContentNavHeader title="Ask Velor Anything" onBack={end} />
      <ScrollView tabIndex={0}>
        {thread ? (
          <FullQuestion item={thread} />
        ) : (
          <VelorPadded useFlex={false}>
            <VelorText.BodyOne color="text.secondary">
              Ask Velor Question could not be found, please try again later.
            </VelorText.BodyOne>
          </VelorPadded>
        )}
      </ScrollView>
    </VelorBackground>
  );
};

/*
 * Shows one suggestion as a card with two buttons, one to dismiss it and one to run the service's
 * action. Dismissing sends the mutation, takes the banner out of the cached screen query and then
 * tells the parent. The mutation is not awaited, so the banner goes away at once, and a failure is
 * only logged.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet } from 'react-native';

import { logFailure } from '../../../core/store/logFailure';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import type { ServerIcon } from '../../../design/server/SduiIcon';
import { useSetPromptAsSeenMutation } from '../../../graphql/generated/operations';
import type { DocumentType } from '../../../graphql/generated/typed';
import { SimpleContentCard } from '../../../sdui/cards/SimpleContentCard';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { YieldboxScreen_Query } from '../shared/preload/YieldboxScreen_Query';

type Performance = NonNullable<DocumentType<typeof YieldboxScreen_Query>['yieldboxPerformance']>;
type Banner = NonNullable<Performance['yieldboxBanners']>[number];

/**
 * Both buttons have flex 1 and so share the row equally, whatever the length of their texts.
 */
const BannerButton = ({ text, onPress }: { text: string | null; onPress: () => void }) => (
  <PressableOpacityV2 onPress={onPress} style={[styles.button, { backgroundColor: useColor('surface.Z2') }]}>
    <VelorText.Button centered color="text.primary">
      {text}
    </VelorText.Button>
  </PressableOpacityV2>
);

type YieldboxBannerProps = { banner: Banner; accountId: string; onDismiss: () => void };

/** Suggestion of the service for the account. It can be dismissed. */
export const YieldboxBanner = ({ banner, accountId, onDismiss }: YieldboxBannerProps) => {
  const { title, subtitle, promptId, dismissText, primaryText, icon } = banner;
  // The cast is for the compiler only and checks nothing at run time. With a null action, the
  // primary button does nothing.
  const action = banner.uiAction as UiAction | null;
  const handleUiAction = useHandleUiAction();
  const [setPromptAsSeen] = useSetPromptAsSeenMutation();
  const { cache } = useApolloClient();
  // The cache update has to use the same query and variables as the screen, an input with just the
  // accountId, or it would not reach the entry that the screen reads.
  const dismiss = () => {
    const seen = setPromptAsSeen({ variables: { accountId, promptId: promptId ?? '' } });
    void logFailure(seen, 'A banner could not be marked as seen');
    // Removes the banner from the cache, or it would reappear until the mutation has succeeded.
    cache.updateQuery({ query: YieldboxScreen_Query, variables: { input: { accountId } } }, (data) => {
      // If the query or its performance is not in the cache, the callback returns nothing to write
      // and Apollo leaves the cache as it is.
      const performance = data?.yieldboxPerformance;
      // Banners that share the promptId go together, null included. With the ids a and b,
      // dismissing a leaves b first in the cache.
      const yieldboxBanners = performance?.yieldboxBanners?.filter((other) => other.promptId !== promptId);
      return (
        performance && { ...data, yieldboxPerformance: { ...performance, yieldboxBanners: yieldboxBanners ?? null } }
      );
    });
    // The parent keeps its own flag, so the banner stays hidden even if a refetch brings it back.
    onDismiss();
  };
  // The card's own dismissal is off, because the left button has to run all the steps above.
  return (
    <>
      <SimpleContentCard
        uniqueId={promptId ?? ''}
        title={title}
        subtitle={subtitle}
        icon={icon as ServerIcon | null}
        action={action}
        canBeDismissed={false}
      />
      <Spacer.V spacing={3} />
      <Row style={styles.buttons}>
        <BannerButton text={dismissText} onPress={dismiss} />
        <BannerButton text={primaryText} onPress={() => action && void handleUiAction(action)} />
      </Row>
      <Spacer.V spacing={8} />
    </>
  );
};

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  button: { flex: 1, height: 36, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});

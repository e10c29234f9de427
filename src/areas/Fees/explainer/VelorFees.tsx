/*
 * Shows the fees of the account being funded and records that they were seen once a button is
 * pressed. The account id is settled first and then used both for fetching the content and for
 * marking it, so the two can't drift apart. The content passes through loading, failure and the
 * shape check before the page is built from whichever blocks its body has.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Pill } from '../../../design/widgets/basics/Pill';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { UiFeeExplainerScreenId } from '../../../graphql/generated/schema';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';
import {
  type ContentCallout,
  type FeeTier,
  isVelorFeesScreenContent,
  readBody,
  type VelorFeesScreenContent,
} from './bodies';
import { Nodes } from './nodes';
import { useFeeExplainerScreenContent } from './useFeeExplainerScreenContent';
import { useMarkFeeExplainerSeen } from './useMarkFeeExplainerSeen';

/**
 * The line fills the full height behind the word, and the word has the colour of the page behind
 * it, so the line seems to break around it. The word must come second to be painted on top.
 */
const Or = () => {
  const backgroundColor = useColor('surface.background');
  const lineColor = useColor('surface.divider');
  return (
    <View style={styles.between}>
      <View style={[styles.line, { backgroundColor: lineColor }]} />
      <VelorText.Caption style={[styles.or, { backgroundColor }]}>or</VelorText.Caption>
    </View>
  );
};

/**
 * The separator goes before each tier but the first, so three tiers get two of them and a single
 * tier gets none.
 */
const FeeTiers = ({ feeTiers }: { feeTiers: FeeTier[] }) => (
  <BorderedBox style={styles.tiers}>
    {feeTiers.map(({ fee, threshold }, index) => (
      <Fragment key={index}>
        {index > 0 && <Or />}
        <View style={styles.tier}>
          <VelorText.SubtitleTwo centered>{fee}</VelorText.SubtitleTwo>
          <VelorText.Caption centered>{threshold}</VelorText.Caption>
        </View>
      </Fragment>
    ))}
  </BorderedBox>
);

const Benefits = ({ benefits }: { benefits: { text: string }[] }) => {
  const fill = useColor('icon.primary');
  return (
    <View style={styles.benefits}>
      {benefits.map(({ text }, index) => (
        <View key={index} style={styles.benefit}>
          <VelorIcon.Checkmark checkmarkOnly width={20} height={20} fill={fill} />
          <VelorText.BodyTwo>{text}</VelorText.BodyTwo>
        </View>
      ))}
    </View>
  );
};

/**
 * The badge and the body are optional. Boolean turns an empty badge into false, as React Native
 * can't render a bare string outside a text element.
 */
const Callout = ({ title, badge, body }: ContentCallout) => {
  const backgroundColor = useColor('surface.accent');
  const color = useColor('accent.core');
  return (
    <BorderedBox style={styles.callout}>
      <View style={styles.calloutHead}>
        <VelorText.SubtitleTwo>{title}</VelorText.SubtitleTwo>
        {Boolean(badge) && (
          <Pill rounded text={badge!} overrideBackgroundColor={backgroundColor} overrideColor={color} />
        )}
      </View>
      {body && <Nodes nodes={body} />}
    </BorderedBox>
  );
};

const Info = ({ title, body }: NonNullable<VelorFeesScreenContent['info']>) => (
  <View>
    <Divider />
    <Spacer.V spacing={5} />
    <VelorText.SubtitleTwo>{title}</VelorText.SubtitleTwo>
    <Spacer.V spacing={2} />
    <Nodes nodes={body} />
  </View>
);

/** Fees of the account that is being funded. People read them before they agree to the deposit. */
export const VelorFees = () => {
  const chosenId = useSelector(generalAccountIdSelector);
  // The account in the flow goes first, because the switcher may show another one. With F2 in the
  // flow and F1 in the switcher, the fees are those of F2; the switcher counts only when the flow
  // has no account.
  const accountId = useFundingFlowContext().state.accountId || chosenId;
  const { content, loading, refetch } = useFeeExplainerScreenContent(
    UiFeeExplainerScreenId.FeeExplainerVelorFees,
    accountId,
  );
  const markSeen = useMarkFeeExplainerSeen(accountId);
  const handle = useHandleUiAction();
  // Narrows the untyped body to the fields read below, or gives nothing that can be shown.
  const body = readBody(content?.body, isVelorFeesScreenContent);
  if (!content && loading) return <LoadingComponent />;
  // This page offers a retry but none of the buttons below, so fees that could not be shown can't
  // be marked as seen.
  if (!content || !body) return <ErrorSimplePage retry={refetch} />;

  const { title, primaryAction, secondaryAction } = content;
  const { feeTiers, benefits, callout, info } = body;
  // Returns a press handler for the given action, which is why it is called while rendering
  // without running anything. The action is started first and not awaited, so the account is
  // marked without waiting for its outcome. Both buttons use it, and either one counts as having
  // seen the fees.
  const run = (action: UiAction | null) => () => {
    void handle(action);
    markSeen();
  };
  // Each block appears only if the body has it. The space between blocks comes from the gap of
  // their container, so a missing block leaves no hole.
  return (
    <SimplePage
      title={title}
      BackRowCTA={
        secondaryAction && (
          <Buttons.Text text={secondaryAction.label ?? ''} hitSlop={12} onPress={run(secondaryAction.action)} />
        )
      }
      showDividerLineOnScroll
      Body={
        <View style={styles.blocks}>
          {feeTiers && <FeeTiers feeTiers={feeTiers} />}
          {benefits && <Benefits benefits={benefits} />}
          {callout && <Callout {...callout} />}
          {info && <Info {...info} />}
        </View>
      }
      Footer={
        primaryAction && (
          <VelorPadded flex={0} horizontalOnly>
            <Spacer.V spacing={3} />
            <Buttons.Primary active text={primaryAction.label ?? ''} onPress={run(primaryAction.action)} />
            <Spacer.V spacing={4} />
          </VelorPadded>
        )
      }
    />
  );
};

/**
 * Stretching the tiers makes the separator as tall as the highest tier, which its line needs to
 * reach from edge to edge. Tiers share the width equally, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  blocks: { gap: 24 },
  tiers: { flexDirection: 'row', alignItems: 'stretch' },
  tier: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 4, paddingVertical: 16 },
  between: { width: 16, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 1 },
  or: { paddingVertical: 4 },
  benefits: { gap: 12 },
  benefit: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  callout: { padding: 16, gap: 12 },
  calloutHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});

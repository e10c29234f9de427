/*
 * Shows the fee schedule in a drawer, narrowed to the strategies that the caller asks for. The
 * outer component fetches the content for the title and wraps the handler of UI actions;
 * DrawerContent asks for the same screen, validates its body and renders the table, footnotes and
 * buttons. Actions from inside pass through the wrapped handler, which is how a button also closes
 * the drawer.
 */
import { useMemo } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { DrawerModal } from '../../../design/widgets/drawer/DrawerModal';
import { UiFeeExplainerScreenId } from '../../../graphql/generated/schema';
import type { HandleUiAction } from '../../../sdui/uiAction/types';
import { SduiUiActionProvider, useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { isNavigateToExternalLinkUiAction } from '../../../sdui/uiAction/validators';
import { type FeesScheduleScreenContent, isFeesScheduleScreenContent, readBody } from './bodies';
import { Diclaimers, Intro } from './nodes';
import { Schedule } from './Schedule';
import { useFeeExplainerScreenContent } from './useFeeExplainerScreenContent';

/** Picks the requested strategies, with their own footnotes and the general ones. */
export const chooseShown = (
  { strategiesFees, feesDisclaimers = [] }: Pick<FeesScheduleScreenContent, 'strategiesFees' | 'feesDisclaimers'>,
  strategyKeys?: string[],
) => {
  // Leaving strategyKeys out keeps all strategies, but an empty list keeps none. The order is that
  // of the content, not of the keys.
  const shown = strategiesFees.filter(({ strategyKey }) => !strategyKeys || strategyKeys.includes(strategyKey));
  // Collects the footnote ids that the kept strategies use. If only corestone is kept and its fees
  // refer to "a", then "a" and "general" remain and a footnote "b" that belongs to another
  // strategy is dropped.
  const referredTo = new Set(
    shown.flatMap(({ fees }) => Object.values(fees).map(({ disclaimerId }) => disclaimerId || undefined)),
  );
  return {
    strategiesFees: shown,
    feesDisclaimers: feesDisclaimers.filter(
      ({ disclaimerId }) => disclaimerId === 'general' || referredTo.has(disclaimerId),
    ),
  };
};

type ContentProps = { strategyKeys?: string[]; hideSecondaryAction?: boolean };

const DrawerContent = ({ strategyKeys, hideSecondaryAction = false }: ContentProps) => {
  const track = useTrackEvent();
  const handle = useHandleUiAction();
  const { content, loading } = useFeeExplainerScreenContent(UiFeeExplainerScreenId.FeeExplainerFeeSchedule);
  // Checked against the expected shape before use, and only again when the content changes.
  const body = useMemo(() => readBody(content?.body, isFeesScheduleScreenContent), [content]);
  // The spinner is for the first load only: once there is content, it stays visible while newer
  // content loads.
  if (!content && loading) return <Spinner height={160} />;
  if (!content || !body) return null;

  const { primaryAction, secondaryAction } = content;
  const { strategiesFees, feesDisclaimers } = chooseShown(body, strategyKeys);
  // The event is sent first, because handling the action can close the drawer. Neither call is
  // awaited.
  const handleContinue = () => {
    void track('tapped-continue-past-fees-value', { Current_screen: 'fundingv2/FeesValue' });
    void handle(primaryAction?.action);
  };
  return (
    <>
      <Spacer.V spacing={4} />
      {Array.isArray(body.intro) && <Intro intro={body.intro} />}
      <Schedule feesLabels={body.feesLabels} strategiesFees={strategiesFees} feesDisclaimers={feesDisclaimers} />
      {feesDisclaimers.length > 0 && (
        <>
          <Spacer.V spacing={5} />
          <Diclaimers feesDisclaimers={feesDisclaimers} />
        </>
      )}
      <Spacer.V spacing={8} />
      {primaryAction && <Buttons.Primary active text={primaryAction.label ?? ''} onPress={handleContinue} />}
      {secondaryAction && !hideSecondaryAction && (
        <>
          <Spacer.V spacing={2} />
          <Buttons.Text
            text={secondaryAction.label ?? ''}
            paddingVertical={16}
            onPress={() => void handle(secondaryAction.action)}
          />
        </>
      )}
    </>
  );
};

type ScheduleDrawerProps = ContentProps & { show: boolean; onDismiss: () => void; title?: string; subtitle?: string };

/** Fees of each strategy. Links close the drawer, except those that leave the app. */
export const FeeExplainerScheduleDrawer = ({ show, onDismiss, title, subtitle, ...chosen }: ScheduleDrawerProps) => {
  // Read here, above the provider, so it is the surrounding handler. Inside the provider the
  // wrapper would be calling itself.
  const handleOutside = useHandleUiAction();
  const { content } = useFeeExplainerScreenContent(UiFeeExplainerScreenId.FeeExplainerFeeSchedule);
  // The action is started before the drawer is dismissed, and its result goes back to the caller
  // unchanged. Links that leave the app keep the drawer open, so people find it again when they
  // return.
  const handle: HandleUiAction = (action, properties, parameters) => {
    const result = handleOutside(action, properties, parameters);
    if (!isNavigateToExternalLinkUiAction(action)) onDismiss();
    return result;
  };
  // An empty title or subtitle counts as missing and gives way to the one from the content.
  return (
    <DrawerModal
      show={show}
      onDismiss={onDismiss}
      title={title || content?.title || ''}
      subtitle={subtitle || content?.subtitle || ''}
      label="Fees"
    >
      <SduiUiActionProvider handleUiAction={handle}>
        <DrawerContent {...chosen} />
      </SduiUiActionProvider>
    </DrawerModal>
  );
};

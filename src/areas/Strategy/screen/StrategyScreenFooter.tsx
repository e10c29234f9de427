/*
 * Draws the floating footer of a strategy's page: an optional guidance card above either a row of
 * buttons from the service or one add-funds button, as a feature flag decides. Button presses go
 * through one helper, which picks between the route's override, the button's own action and the
 * account drawer. The drawer's visibility is local state, while closing the card is recorded in
 * the dismissed cards and dispatched to the store. With neither card nor buttons the footer is
 * left out, but the drawer is rendered regardless.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { setCurrentAccount } from '../../../core/accounts/current';
import { ENABLE_NATIVE_BUY_SELL_BUTTON_STRATEGY_SCREEN } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { graphQLClient } from '../../../core/graphql/client';
import type { RouteParams } from '../../../core/navigation/routes';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';
import { AccountSelectorDrawer } from '../../../design/widgets/account-selector/AccountSelector';
import { AssetTypeButton } from '../../../design/widgets/buttons/AssetTypeButton';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { FloatingFooter } from '../../../design/widgets/page/FloatingFooter';
import { StrategyScreenDocument } from '../../../graphql/generated/operations';
import { dismissCard, useIsCardDismissed } from '../../../sdui/cards/dismissedCards';
import { markPromptAsSeen } from '../../../sdui/uiAction/markPromptAsSeen';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { handleAccountSelection } from '../../Funding/shared/placeholderAccounts';
import { useAddFunds } from '../../Funding/shared/useAddFunds';
import { useAssetTypeColorFromStrategyKey } from '../../Offerings/shared/assetTypeColor';
import { ClippyEntrypoint } from './ClippyEntrypoint';
import type { StrategyFooter } from './types';

type FooterButtonProps = { strategyKey: string; text: string; isPrimary: boolean; onPress: () => void };

/**
 * Kept apart from FooterButton so that the color hook runs only in the Fendo branch, without a
 * conditional hook call there. The hook sits inside the props but still runs on each render of
 * this component.
 */
const FendoButton = ({ strategyKey, text, isPrimary, onPress }: FooterButtonProps) => (
  <AssetTypeButton
    assetTypeColor={useAssetTypeColorFromStrategyKey(strategyKey)}
    buttonProps={{ variant: isPrimary ? 'primary' : 'secondary', onPress, style: styles.fendoButton }}
    label={text}
  />
);

const FooterButton = (props: FooterButtonProps) => {
  const { text, isPrimary, onPress } = props;
  return useFendoEnabled() ? (
    <FendoButton {...props} />
  ) : (
    <VDLButton variant={isPrimary ? 'primary' : 'secondary'} text={text} onPress={onPress} />
  );
};

/** Space between the guidance card and the buttons. */
export const GUIDANCE_SPACING = 30;

/**
 * Handed uncalled to markPromptAsSeen, so closing the card fetches nothing by itself.
 */
const refetchStrategyScreen = () => graphQLClient.refetchQueries({ include: [StrategyScreenDocument] });

/**
 * StrategyFooter is partial: text, buttons and clippy can each be undefined, and their uses below
 * need a fallback.
 */
type StrategyScreenFooterProps = Pick<RouteParams['Strategy'], 'strategyKey' | 'ctaOverride'> & StrategyFooter;

/** Guidance card and buttons at the bottom of a strategy's page. */
export const StrategyScreenFooter = ({
  strategyKey,
  ctaOverride,
  text,
  buttons,
  clippy,
}: StrategyScreenFooterProps) => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const { onCTAPress } = useAddFunds(strategyKey);
  const hasOwnButtons = useFeatureFlag(ENABLE_NATIVE_BUY_SELL_BUTTON_STRATEGY_SCREEN, false);
  const accountId = useSelector(generalAccountIdSelector);
  const openAccounts = useSelector(admin.selectOpenAccountOptions);
  const [isChoosingAccount, setChoosingAccount] = useState(false);

  // Guidance that arrives after the first render is shown the next time the page opens.
  const [hasGuidance] = useState(Boolean(clippy));
  // Null without a card. The hook on the next line has to run on each render, so it takes the null
  // instead of being skipped.
  const guidanceId = clippy?.clippyId ?? null;
  const isGuidanceClosed = useIsCardDismissed(guidanceId);
  // The dismissal is recorded first; the dispatch is not awaited, so closing the card does not
  // wait for it. Without an id nothing is dispatched.
  const closeGuidance = () => {
    dismissCard(guidanceId);
    if (guidanceId) void dispatch(markPromptAsSeen(guidanceId, refetchStrategyScreen));
  };

  // Ignore an override without an action.
  const override = ctaOverride?.action ? ctaOverride : undefined;
  // Wraps an action in a press handler. An override wins even when no account is selected;
  // otherwise the action runs with an account, and without one the drawer opens and the action is
  // not kept for later.
  const press = (act: () => unknown) => () => {
    if (override) dispatch(override.action);
    else if (accountId) act();
    else setChoosingAccount(true);
  };
  // An empty override label also falls back to the text, which ?? would not do. If both are empty,
  // there is no add-funds button.
  const label = override?.label || text;
  // The setCurrentAccount action is passed to handleAccountSelection instead of being dispatched
  // here, so that function stands between the choice and the switch.
  const choices = openAccounts.map((option) => ({
    ...option,
    onPress: () => dispatch(handleAccountSelection(option.accountId, setCurrentAccount(option.accountId))),
  }));

  // The card needs a clippy now, one at the first render and no earlier dismissal. Testing clippy
  // first also narrows its type for the props.
  const guidance = clippy && hasGuidance && !isGuidanceClosed && (
    <ClippyEntrypoint
      clippyId={clippy.clippyId}
      text={clippy.text}
      thumbnailUrl={clippy.thumbnailUrl ?? ''}
      videoUrl={clippy.videoUrl ?? ''}
      vSpacing={GUIDANCE_SPACING}
      onPressClose={closeGuidance}
    />
  );
  // A missing or empty list gives null, not an empty row, so the footer can disappear. An override
  // label replaces only primary labels: with the label "Invest", a primary "Buy" and a plain
  // "Sell" read "Invest" and "Sell".
  const ownButtons = buttons?.length ? (
    <View style={styles.row}>
      {buttons.map(({ text: ownLabel, primary, action }, index) => (
        <View key={index} style={styles.cell}>
          <FooterButton
            strategyKey={strategyKey}
            text={(primary && override?.label) || ownLabel || ''}
            isPrimary={Boolean(primary)}
            onPress={press(() => handleUiAction(action, { currentScreen: 'Strategy' }))}
          />
        </View>
      ))}
    </View>
  ) : null;
  const addFunds = label ? <VDLButton variant="primary" text={label} onPress={press(onCTAPress)} /> : null;
  // With the flag on, an empty button list does not fall back to the add-funds button.
  const actions = hasOwnButtons ? ownButtons : addFunds;

  return (
    <>
      {(guidance || actions) && (
        <FloatingFooter>
          {guidance}
          {actions}
        </FloatingFooter>
      )}
      <AccountSelectorDrawer options={choices} show={isChoosingAccount} onDismiss={() => setChoosingAccount(false)} />
    </>
  );
};

/**
 * Cells share the row equally, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  cell: { flex: 1 },
  fendoButton: { width: '100%' },
});

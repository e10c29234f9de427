/*
 * Shows the sheet for rollover money that is ready to invest. Two loads run side by side, the
 * accounts and the rollover, and the sheet waits for both before it trusts the cash balance. With
 * cash, the app switches to the rollover's account once the sheet is visible, and the buttons lead
 * to the funding flow or just dismiss. Without cash, the announcement ends by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { setCurrentAccount } from '../../../core/accounts/current';
import { trackEvent } from '../../../core/analytics/facade';
import { contentUrl } from '../../../core/config/config';
import { getThisYear } from '../../../core/format/newYorkDay';
import { currentSession } from '../../../core/session';
import { generalAccountIdSelector, selectAccountFromAccountList } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useUserRolloverQuery } from '../../../graphql/generated/operations';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { DrawerMoneyDisplay } from './DrawerMoneyDisplay';
import { PlainSheet } from './PlainSheet';

const confetti = {
  assetUri: { light: `${contentUrl}/ui/confetti-light.png`, dark: `${contentUrl}/ui/confetti-dark.png` },
};

/**
 * Used as the component of the view event and as the screen of both tap events, which links them
 * in analytics.
 */
const SHEET = 'ira_rollover_funds_ready_bottomsheet';

/**
 * Refetches the accounts, because the stored cash balance is from before the money arrived. Returns whether that has
 * finished.
 */
const useFreshAccounts = () => {
  const dispatch = useDispatch();
  const [areFresh, setAreFresh] = useState(false);
  useEffect(() => {
    // The fetch can outlast the drawer. The cleanup clears this flag, so a late result sets no
    // state.
    let isMounted = true;
    void logFailure(dispatch(admin.fetchAccounts())).then(() => isMounted && setAreFresh(true));
    return () => {
      isMounted = false;
    };
  }, [dispatch]);
  return areFresh;
};

/**
 * Kept outside the component, so a drawer that unmounts and mounts again doesn't switch the
 * account a second time. It is emptied only when the app restarts.
 */
const switchedRollovers = new Set<string>();

/**
 * Switches to the rollover's account, once for each rollover. Waits until the sheet is visible, because the user may be
 * busy with another account.
 */
const useSwitchAccount = (isSeen: boolean, userRolloverId: string, accountId?: string | null) => {
  const dispatch = useDispatch();
  useEffect(() => {
    // The session is part of the key, so the same rollover can switch the account again in another
    // session.
    const rolloverKey = `${currentSession()} ${userRolloverId}`;
    // A missing account id returns before the key is stored, so the switch can still happen when
    // the rollover has loaded.
    if (!isSeen || !accountId || switchedRollovers.has(rolloverKey)) return;
    // Stored before the dispatch, so that a rerun of the effect during the switch does nothing. A
    // failed switch isn't repeated either.
    switchedRollovers.add(rolloverKey);
    void logFailure(dispatch(setCurrentAccount(accountId)));
    void dispatch(
      trackEvent('view_screen--view', {
        component_type: 'view_screen',
        action_type: 'view',
        component_id: SHEET,
        current_screen_param: { account_id: accountId },
      }),
    );
  }, [dispatch, isSeen, userRolloverId, accountId]);
};

/**
 * Ends the announcement if the money was invested in another way meanwhile. Otherwise it would block all later
 * announcements.
 */
const useEndWithoutMoney = (isAccountEmpty: boolean, onEnd: () => void) => {
  // False after a failed load.
  const areAccountsKnown = useSelector((state) => admin.getState('areAccountsKnown', state));
  // An empty balance counts only if the accounts are known. Otherwise a failed load would end an
  // announcement whose money may be there.
  const hasNothingToInvest = isAccountEmpty && areAccountsKnown;
  // Calls the latest onEnd without making it a dependency. A new callback on each render therefore
  // doesn't run the effect again.
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (hasNothingToInvest) end();
  }, [hasNothingToInvest]);
};

type RolloverCompleteProps = DrawerControls & { userRolloverId: string };

/** Offers to invest money that has arrived from a rollover. */
export const RolloverCompleteAnnouncementDrawer = ({ show, onDismiss, userRolloverId }: RolloverCompleteProps) => {
  const dispatch = useDispatch();
  const areFresh = useFreshAccounts();
  const { data } = useUserRolloverQuery({ variables: { userRolloverId } });
  const rollover = data?.userRollover;
  // Falls back to the general account while the rollover is loading or if it names no account.
  // useSwitchAccount gets the rollover's own id instead, so the fallback is never switched to.
  const account = useSelector((state) =>
    selectAccountFromAccountList(rollover?.accountId ?? generalAccountIdSelector(state), state),
  );
  const isReady = Boolean(rollover && areFresh);
  // False for a missing account as well as for a balance of zero or null.
  const canShow = isReady && Boolean(account?.cash);
  // While something is still loading, isReady is false and the announcement is kept. It ends only
  // when both loads are done and there is no cash. The hooks stand above the early return because
  // they must run on every render.
  useEndWithoutMoney(isReady && !canShow, onDismiss);
  useSwitchAccount(show && canShow, userRolloverId, rollover?.accountId);
  if (!rollover || !account || !canShow) return null;

  const { accountId, accountType, cash } = account;
  const track = (event: string, label: string) =>
    void dispatch(trackEvent(event, { current_screen: SHEET, button_label: label }));
  // Offers the whole cash balance of the account, which may differ from the sum of the rollover.
  // The rollover id from the query has precedence over the one in the props.
  const invest = () => {
    void dispatch(
      openFundingFlow('rollover-investing-flow', {
        accountId,
        accountType,
        amount: cash,
        sourceType: 'cash',
        ira: { contributionYear: getThisYear(), fundingType: 'cash' },
        rollover: { userRolloverId: rollover.userRolloverId ?? userRolloverId },
      }),
    );
    track('view_recc_allocation--tap', 'View Recommended Allocation');
    onDismiss();
  };
  // Dismisses in the same way as investing does, so postponing also ends this announcement.
  const postpone = () => {
    track('dismiss--tap', 'Maybe Later');
    onDismiss();
  };
  return (
    <PlainSheet show={show} onDismiss={onDismiss} label="Your funds are now ready to invest!">
      <View style={styles.money}>
        <DrawerMoneyDisplay money={cash} imageAsset={confetti} />
      </View>
      <Spacer.V spacing={2} />
      <VelorText.Heading2 centered>Your funds are now ready to invest!</VelorText.Heading2>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo centered color="text.secondary">
        We will help guide your investment based on your target portfolio for this account.
      </VelorText.BodyTwo>
      <Spacer.V spacing={7} />
      <Buttons.Primary active text="View Recommended Allocation" onPress={invest} />
      <Buttons.Tertiary text="Maybe Later" onPress={postpone} />
    </PlainSheet>
  );
};

/**
 * Higher than the minimum of 100 in DrawerMoneyDisplay, which is centered in the remaining space.
 */
const styles = StyleSheet.create({
  money: { height: 132, justifyContent: 'center' },
});

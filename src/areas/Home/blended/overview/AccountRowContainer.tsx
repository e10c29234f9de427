/*
 * Makes a list row pressable so that it opens its account. The press records a tap with the
 * account's id and label, then navigates through useGoToBlendedHomeAccountView. That hook is
 * exported on its own and does no tracking, so a caller that wants the tap recorded has to do it.
 */
import { type PropsWithChildren, useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { goToBlendedHomeAccountView } from '../../../../core/navigation/places';
import { useDispatch } from '../../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';

export const useGoToBlendedHomeAccountView = ({ accountId }: { accountId: string }) => {
  const dispatch = useDispatch();
  // The callback keeps its identity while dispatch and accountId stay the same, so it can stand in
  // dependency lists.
  return useCallback(() => dispatch(goToBlendedHomeAccountView({ accountId })), [dispatch, accountId]);
};

type AccountRowProps = PropsWithChildren<{ accountId: string; accountLabel: string }>;

/** A row that opens its account. */
export const AccountRowContainer = ({ accountId, accountLabel, children }: AccountRowProps) => {
  const trackEvent = useTrackEvent();
  const open = useGoToBlendedHomeAccountView({ accountId });
  // Tracking is started first but not awaited, so the account opens without waiting for it.
  const press = () => {
    void trackEvent('blended-home-account--tap', {
      current_screen: 'Blended Home',
      account_id: accountId,
      account_label: accountLabel,
    });
    open();
  };
  return (
    <PressableOpacityV2 onPress={press} style={styles.row}>
      {children}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});

/*
 * Draws the row for opening a new account, with the same minimum height of 56 as the account rows
 * that it follows in the list. A press records the tap, tagged with the blended home as its entry
 * point, and then dispatches goToOpenNewAccount without waiting for its result.
 */
import { StyleSheet } from 'react-native';

import { useTrackTap } from '../../../../core/analytics/contentTracking';
import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { goToOpenNewAccount } from '../../../Onboarding/shared/openNewAccount';

export const OpenAccountButton = () => {
  const dispatch = useDispatch();
  const trackTap = useTrackTap({ entryPoint: 'blended_home', componentId: 'blended_home_open_account' });
  const open = () => {
    trackTap();
    void dispatch(goToOpenNewAccount());
  };
  return (
    <PressableOpacityV2 onPress={open} style={styles.row}>
      <VelorIcon.AddCircle width={20} height={20} colorSetting="text.secondary" />
      <VelorText.BodyOne>Open Account</VelorText.BodyOne>
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({ row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8 } });

import { StyleSheet } from 'react-native';

import { getPendingTransfers } from '../../core/accounts/current';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { useUser } from '../../core/user/selectors';
import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { Row } from '../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../design/foundations/layout/Pressable';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { getReferralStrategyKey, gotoClaimStep } from '../Referrals/shared/claim';

/** Reminds invited users that their first deposit activates a reward. */
export const ReferralCTA = () => {
  const dispatch = useDispatch();
  const borderColor = useColor('surface.divider');
  const user = useUser();
  const hasTransfer = useSelector((state) => getPendingTransfers(state).length > 0);
  const strategyKey = useSelector(getReferralStrategyKey);
  if (!user?.referrerId || user.firstInvestedAt || hasTransfer) return null;
  return (
    <>
      <PressableOpacityV2 onPress={() => dispatch(gotoClaimStep())} style={[styles.card, { borderColor }]}>
        <VelorText.SubtitleOne>Activate your referral reward</VelorText.SubtitleOne>
        {strategyKey === '100DFree' && (
          <VelorText.BodyTwo color="text.secondary">
            For your first 100 days your money will be managed completely free.
          </VelorText.BodyTwo>
        )}
        <Row.SpaceBetween>
          <VelorText.SubtitleTwo>Make a Deposit</VelorText.SubtitleTwo>
          <VelorIcon.ArrowForward width={20} height={20} />
        </Row.SpaceBetween>
      </PressableOpacityV2>
      <Spacer.V spacing={4} />
    </>
  );
};

const styles = StyleSheet.create({ card: { borderWidth: 1, borderRadius: 4, padding: 16, gap: 8 } });

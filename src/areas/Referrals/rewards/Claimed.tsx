import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useNavigationFocus } from '../../../navigation/hooks';
import { investedReward } from './drawings';
import { RewardPicture } from './RewardPicture';

const READING_TIME = 4000;

/** Confirms that rewards were invested, then opens the referral dashboard by itself. */
export const Claimed = () => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => dispatch(goto('ReferralDashboard', {}, { replace: true })), READING_TIME);
    return () => clearTimeout(timer);
  }, [isFocused, dispatch]);
  return (
    <FullStoryView name="referrals-v2-claim-success" trackRendered fillParent>
      <Templates.Basic>
        <TemplateElements.Body>
          <View style={styles.top} />
          <RewardPicture picture={investedReward} />
          <Spacer.V spacing={8} />
          <VelorText.Heading2 centered>Your rewards have been invested!</VelorText.Heading2>
        </TemplateElements.Body>
      </Templates.Basic>
    </FullStoryView>
  );
};

const styles = StyleSheet.create({ top: { height: 140 } });

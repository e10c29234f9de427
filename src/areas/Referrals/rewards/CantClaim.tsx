import { useEffect } from 'react';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { TemplateElements } from '../../../design/widgets/page/templates';
import { useNavigationFocus } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { gotoClaimStep } from '../shared/claim';
import { useRewardInfo, useUnclaimedRewards } from '../shared/referrals';
import { waitingPresent } from './drawings';
import { RewardPage } from './RewardPage';
import { useFreshReferrals } from './useFreshReferrals';

const begin = () => ({ hadReason: false });

/** Shows what is missing before rewards can be claimed. Redirects to the claim page once that is done. */
export const CantClaim = () => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const reason = useRewardInfo()?.cantClaimInfo;
  const hasRewards = useUnclaimedRewards().length > 0;
  const [{ hadReason }, remember] = usePageMemory(begin);
  useFreshReferrals();

  const hasReason = Boolean(reason);
  const isDone = hadReason && !hasReason && hasRewards;
  useEffect(() => {
    if (hasReason) remember({ hadReason: true });
  }, [hasReason, remember]);
  useEffect(() => {
    if (isFocused && isDone) dispatch(goto('ReferralClaim', {}, { replace: true }));
  }, [isFocused, isDone, dispatch]);

  return (
    <RewardPage
      name="referrals-v2-claim-invalid"
      picture={waitingPresent}
      heading={reason?.header || 'You are not eligible to claim rewards at this time.'}
      Footer={
        <TemplateElements.Footer flex={0}>
          <Buttons.Primary active text={reason?.button?.text || 'Continue'} onPress={() => dispatch(gotoClaimStep())} />
        </TemplateElements.Footer>
      }
    >
      {reason?.body ? <VelorText.BodyOne color="text.secondary">{reason.body}</VelorText.BodyOne> : null}
    </RewardPage>
  );
};

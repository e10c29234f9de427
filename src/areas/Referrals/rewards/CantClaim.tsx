import { useEffect } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useGoBack, useNavigationFocus } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { gotoClaimStep } from '../shared/claim';
import { useRewardInfo, useUnclaimedRewards } from '../shared/referrals';
import { waitingPresent } from './drawings';
import { RewardPicture } from './RewardPicture';
import { useFreshReferrals } from './useFreshReferrals';

const begin = () => ({ hadReason: false });

/** What is left to do before rewards can be claimed. Once that is done the page to claim them takes its place. */
export const CantClaim = () => {
  const dispatch = useDispatch();
  const goBack = useGoBack();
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
    <FullStoryView name="referrals-v2-claim-invalid" trackRendered fillParent>
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.CloseRow onClosePress={goBack} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <RewardPicture picture={waitingPresent} />
          <Spacer.V spacing={8} />
          <VelorText.Heading2>
            {reason?.header || 'You are not eligible to claim rewards at this time.'}
          </VelorText.Heading2>
          {Boolean(reason?.body) && (
            <>
              <Spacer.V spacing={3} />
              <VelorText.BodyOne color="text.secondary">{reason?.body}</VelorText.BodyOne>
            </>
          )}
          <Spacer.V spacing={6} />
        </TemplateElements.Body>
        <TemplateElements.Footer flex={0}>
          <Buttons.Primary active text={reason?.button?.text || 'Continue'} onPress={() => dispatch(gotoClaimStep())} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </FullStoryView>
  );
};

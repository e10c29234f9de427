import { useSelector } from '../../../../core/store/hooks';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';
import { getReferrals } from '../../shared/referrals';
import { listOdds } from './odds';
import { GotItDrawer } from './ReferralFaqWrapper';

const RewardLikelihoods = () => {
  const buckets = useSelector(getReferrals)?.rewardBonusInfo?.rewardBuckets ?? [];
  return (
    <>
      <VelorText.BodyTwo color="text.secondary">
        When the person you invited funds their account you will receive free cash. The amount you receive is based on a
        varying levels of probability. As you refer more, the amount and chance will increase.
      </VelorText.BodyTwo>
      <Spacer.V spacing={5} />
      <Row.SpaceBetween>
        <VelorText.SubtitleTwo>Amount</VelorText.SubtitleTwo>
        <VelorText.SubtitleTwo>Chance</VelorText.SubtitleTwo>
      </Row.SpaceBetween>
      {listOdds(buckets).map(({ amount, chance }) => (
        <Row.SpaceBetween key={amount} style={{ marginTop: 12 }}>
          <VelorText.BodyTwo>{amount}</VelorText.BodyTwo>
          <VelorText.BodyTwo>{chance}</VelorText.BodyTwo>
        </Row.SpaceBetween>
      ))}
    </>
  );
};

export const CashPromoLikelihood = ({ show, onDismiss }: DrawerControls) => (
  <GotItDrawer show={show} onDismiss={onDismiss} title="How do cash reward promos work?">
    <RewardLikelihoods />
  </GotItDrawer>
);

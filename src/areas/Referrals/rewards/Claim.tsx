import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { List } from '../../../design/widgets/list/List';
import { TemplateElements } from '../../../design/widgets/page/templates';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { getReferrals, totalOf, useUnclaimedRewards } from '../shared/referrals';
import type { Reward } from '../shared/referralsState';
import { growingPresent } from './drawings';
import { formatReward } from './formatReward';
import { RewardPage } from './RewardPage';
import { StrategyRow } from './StrategyRow';
import { useClaimRewards } from './useClaimRewards';
import { useReferralStrategies } from './useReferralStrategies';

/** Names the referral that earned the reward. Session recordings leave out the name. */
const WhatFor = ({ reward }: { reward?: Reward }) => {
  const users = useSelector(getReferrals)?.referral?.users ?? [];
  const name = users.find(({ userId }) => userId === reward?.refereeUserId)?.title;
  return (
    <FullStoryView exclude>
      <VelorText.BodyOne color="text.secondary">
        {`You’ve been rewarded for your referral ${name ? `${name} ` : ''}funding their account. Choose where you’d like to invest this money.`}
      </VelorText.BodyOne>
      <Spacer.V spacing={4} />
    </FullStoryView>
  );
};

/** Invests one reward, or all claimable ones, in a strategy that the user holds. */
export const Claim = ({ navigation }: ScreenProps<'ReferralClaim'>) => {
  const rewardId = navigation.getParam('rewardId');
  const claimable = useUnclaimedRewards().filter((reward) => !rewardId || reward.rewardId === rewardId);
  const { rewards, strategyKey, select, claim, isClaiming } = useClaimRewards(claimable);
  const { strategies, isLoading, error, refetch } = useReferralStrategies();
  const total = formatReward(totalOf(rewards));
  const selected = strategies.find((strategy) => strategy.strategyKey === strategyKey);
  return (
    <RewardPage
      name="referrals-v2-claim"
      picture={growingPresent}
      heading={`Choose a strategy to invest your ${rewards.length ? `${total} ` : ''}reward`}
      Footer={
        selected &&
        rewards.length > 0 && (
          <TemplateElements.Footer variant="bordered" flex={0}>
            <Buttons.Primary
              active
              loading={isClaiming}
              text={`Invest ${total} into ${selected.title}`}
              onPress={claim}
            />
          </TemplateElements.Footer>
        )
      }
    >
      {rewardId && <WhatFor reward={rewards[0]} />}
      {isLoading && <Spinner height={160} />}
      {error && <ErrorBody error={error} refetch={refetch} />}
      <List useLastItemDivider={false}>
        {strategies.map((strategy) => (
          <StrategyRow
            key={strategy.strategyKey}
            strategy={strategy}
            selected={strategy === selected}
            onPress={() => select(strategy.strategyKey)}
          />
        ))}
      </List>
    </RewardPage>
  );
};

import { area } from '../area.ts';
import { asText } from '../body.ts';
import { type Context, foundOrRefuse, ownAmong, signedIn } from '../context.ts';
import { image, pictureOf } from '../ui.ts';
import { individualAccountOf } from '../world/accounts.ts';
import { cents, isInvestedIn } from '../world/portfolio.ts';
import { iso } from '../world/records.ts';
import { Refusal } from '../world/refusal.ts';
import { payReward, newId } from '../world/settlement.ts';
import type { Account, Invitation, Reward, World } from '../world/types.ts';
import { dollars, longDate } from '../world/wording.ts';

/** Strategies that accept rewards, if the investor holds them. */
const claimable = ['corestone', 'coinvault', 'uplands', 'farwater'];

const canTake = (world: World, account: Account, strategy: string) =>
  claimable.includes(strategy) &&
  !(strategy === 'coinvault' && account.isCryptoLocked) &&
  isInvestedIn(world, [account], strategy);

const statusOf = ({ movements }: World, { status, movementId }: Reward) => {
  if (!movementId) return status;
  return movements.some(({ id, status: paid }) => id === movementId && paid === 'Completed') ? 'claimed' : 'pending';
};

const cantClaimInfo = (context: Context) => {
  const { world } = context;
  const account = individualAccountOf(world, signedIn(context));
  if (!account) {
    return {
      header: 'Your rewards need an account',
      body: 'Open an individual account. It takes a few minutes, and your rewards wait for you.',
      button: { text: 'Open an account', action: 'CREATE_INDIVIDUAL_ACCOUNT' },
    };
  }
  if (claimable.some((strategy) => canTake(world, account, strategy))) return null;
  const isOnItsWay = ownAmong(context, world.movements).some(
    ({ accountId, kind, status }) => accountId === account.accountId && kind === 'deposit' && status === 'Pending',
  );
  if (isOnItsWay) {
    return {
      header: 'Your deposit is on its way',
      body: 'Once it is invested, after the next close of the market, you can claim your rewards.',
      button: { text: 'Back to home' },
    };
  }
  return {
    header: 'One deposit to go',
    body: 'Your rewards are invested along with your own money. Make a deposit into Corestone or Uplands, and claim them then.',
    button: { text: 'Make a deposit', action: 'FUND_ACCOUNT' },
  };
};

export const referralsRecord = (context: Context) => {
  const { world } = context;
  const { invitations, feeWaivedUntil = 0 } = signedIn(context);
  const rewards = invitations.flatMap(({ id, reward }) => (reward ? [{ refereeUserId: id, ...reward }] : []));
  const paid = rewards.filter((reward) => ['awarded', 'claimed'].includes(statusOf(world, reward)));
  return {
    strategy: {
      referralStrategyKey: '100DFree',
      menuLandingHeader: 'Invest together',
      menuLandingText: 'Invite a friend. When they invest, you both get a reward.',
    },
    referral: {
      allRewards: rewards.map((reward) => ({
        rewardId: reward.id,
        refereeUserId: reward.refereeUserId,
        amountAwarded: reward.amount,
        status: statusOf(world, reward),
      })),
      users: invitations.map(({ id, name, funded }) => ({ userId: id, title: name, redeemed: funded })),
      accumulatedPayoutAmount: cents(paid.reduce((sum, { amount }) => sum + amount, 0)),
    },
    fees: {
      offset: feeWaivedUntil > world.now && {
        validUntil: iso(feeWaivedUntil),
        header: 'You pay no advisory fees',
        infoText: `${invitations.some(({ funded }) => funded) ? 'Thank you for inviting your friends.' : 'Welcome back.'} Until ${longDate(feeWaivedUntil)} we manage your money for free.`,
      },
    },
    rewardBonusInfo: {
      rewardBuckets: [
        { min: 1000, max: 10_000, probability: 0.001 },
        { min: 10, max: 100, probability: 0.8 },
        { min: 100, max: 1000, probability: 0.05 },
      ],
    },
  };
};

const labelOf = (world: World, reward: Reward) => {
  const status = statusOf(world, reward);
  if (status === 'expired') return 'Expired';
  return status === 'pending' ? `${dollars(reward.amount)} pending` : dollars(reward.amount);
};

const toReferral =
  ({ world }: Context) =>
  ({ name, date, reward }: Invitation) => ({
    user: { personalInfo: { nameInfo: { publicDisplay: name } }, referralInfo: { referralAcceptedAt: iso(date) } },
    reward: reward && {
      id: reward.id,
      redeemed: reward.movementId !== undefined || reward.status === 'awarded',
      label: labelOf(world, reward),
      type: 'cash_reward' as const,
      amount: reward.amount,
      status: statusOf(world, reward),
    },
  });

const claim = (context: Context, rewardId: string, strategy: string) => {
  const investor = signedIn(context);
  const { world } = context;
  const invitation = foundOrRefuse(
    investor.invitations.find(({ reward }) => reward?.id === rewardId),
    'reward',
  );
  const reward = invitation.reward!;
  const account = individualAccountOf(world, investor);
  if (statusOf(world, reward) !== 'unclaimed') throw new Refusal('This reward has been claimed already.');
  if (!account || !canTake(world, account, strategy)) throw new Refusal('Your reward cannot go into that strategy.');
  const source = `Reward for inviting ${invitation.name}`;
  reward.movementId = payReward(world, account, { amount: reward.amount, strategy, source }).id;
};

const question = (key: string, title: string, eventName?: string) => ({
  key: key as 'fee_break_which_fees',
  title,
  analyticsEvent: eventName ? { eventName, properties: { source: 'rewards' } } : null,
});

const step = (glyph: string, heading: string, subheading: string, disclaimer?: object) => ({
  icon: image(pictureOf.glyph(glyph), { width: 24, height: 24 }),
  heading,
  subheading,
  disclaimer,
});

export const referrals = area({
  resolvers: {
    User: {
      rewardInfo: (_, __, context) => {
        const { userId, invitations } = signedIn(context);
        const listed = (isFunded: boolean) =>
          invitations.filter(({ funded }) => funded === isFunded).map(toReferral(context));
        return { id: `rewards:${userId}`, referrals: { pending: listed(false), completed: listed(true) } };
      },
    },
    Query: {
      referralScreen: (_, __, context) => {
        // One investor gets a film that can't be played, to show the fallback.
        const isLost = signedIn(context).userId === 'ben';
        const film = (mode: string) => `/library/video/${isLost ? 'lost.mp4' : `rewards_${mode}/film.m3u8`}`;
        return {
          analyticsEvent: { eventName: 'rewards-tab-loaded', properties: { promotion: 'cash-reward' } },
          header: {
            icon: image({
              light: '/images/rebrand/illustrations/small-108/reward_108_light.svg',
              dark: '/images/rebrand/illustrations/small-108/reward_108_dark.svg',
            }),
            video: image({ light: film('light'), dark: film('dark') }),
            heading: 'Invite a friend, earn up to $10,000',
            subheading: 'When they invest, you both get a cash reward.',
          },
          details: {
            descriptionItems: [
              step('link', 'Share your link', 'Your friend signs up with it. That is how we know who to thank.'),
              step('chart-line-up', 'Your friend invests', 'Their first deposit earns them an extra $50.'),
              step('gift', 'You get a cash reward', 'Anything between $10 and $10,000.', {
                key: 'cash_reward_likelihoods',
                title: 'View likelihood',
              }),
            ],
          },
          faq: {
            faqItems: [
              question('cash_reward_promo_explanation', 'How do I earn a cash reward?', 'rewards-faq-cash'),
              question('cash_reward_likelihoods', 'How much will I get?'),
              question('fee_break_promo_explanation', 'How do fee breaks work?', 'rewards-faq-fee-break'),
              question('fee_break_which_fees', 'Which fees are covered?'),
            ],
          },
        };
      },
    },
  },
  routes: {
    'GET /user/v2/referrals': (_, context) => ({
      referrals: referralsRecord(context),
      rewardInfo: { cantClaimInfo: cantClaimInfo(context) },
    }),
    'POST /user/v2/referrals': ({ body }, context) => {
      const investor = signedIn(context);
      const friend = context.backend.findInvestor(asText(body.email));
      if (!friend || friend === investor) throw new Refusal('Nobody has joined with that e-mail address yet.');
      const isListed = context.world.investors.some(({ invitations }) =>
        invitations.some(({ id }) => id === friend.userId),
      );
      if (isListed) throw new Refusal('This person has been invited already.');
      const funded = friend.firstInvestedAt !== undefined;
      investor.invitations.push({
        id: friend.userId,
        name: `${friend.firstName} ${friend.lastName}`,
        date: context.world.now,
        funded,
        reward: funded ? { id: newId('reward'), amount: 50, status: 'unclaimed' } : undefined,
      });
      return { message: 'Added' };
    },
    'POST /referrals/reward/:rewardId/claim': ({ params, body }, context) => {
      claim(context, params.rewardId!, asText(body.strategyKey));
      return {};
    },
    'GET /user/accept-referral': () => ({}),
    'GET /referral-data/:code': () => ({}),
  },
});

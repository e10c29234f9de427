import { area } from '../area.ts';
import { openAccountsOf, type Context, ownAmong, signedIn } from '../context.ts';
import { PROMOTION_REWARD, promotionPaymentOf } from '../world/promotions.ts';
import { Refusal } from '../world/refusal.ts';
import { dollars } from '../world/wording.ts';

const REWARD = dollars(PROMOTION_REWARD);

/** Promotion of the investor's linked code, with the remaining steps to its reward. */
const claimOf = (context: Context) => {
  const investor = signedIn(context);
  const { promoCode } = investor;
  if (!promoCode) return null;
  const isPending = !promotionPaymentOf(context.world, investor);
  const isOnItsWay = ownAmong(context, context.world.movements).some(
    ({ kind, status }) => kind === 'deposit' && status === 'Pending',
  );
  const nextStep = isOnItsWay
    ? `Your deposit is on its way. Once it has arrived, we add ${REWARD} to your account.`
    : `Make a deposit, and we add ${REWARD} to your account.`;
  const firstStep = openAccountsOf(context).length > 0 ? 'pending-account-funding' : 'pending-account-creation';
  return {
    promoCode,
    pendingAction: isPending ? firstStep : 'none',
    copy: {
      header: 'Your promo code',
      pageText: isPending ? nextStep : `Thank you for your deposit. We have added ${REWARD} to your account.`,
      statusLabel: isPending ? 'Pending' : 'Redeemed',
      formattedAmount: REWARD,
    },
    promoNudgeCopy: {
      title: `${REWARD} are waiting for you`,
      subtitle: 'Make your first deposit, and we add them to your account.',
    },
    fundingCongratsCopy: {
      header: REWARD,
      title: 'Your reward is on its way',
      subtitle: 'We add it to your account once your first deposit has arrived.',
    },
    fundingConfirmationCopy: {
      subtitle: `With this deposit you earn ${REWARD}. We add it to your account once it has arrived.`,
    },
  };
};

const codes: Record<string, 'running' | 'expired'> = { SPRING50: 'running', WINTER25: 'expired' };

const link = (context: Context, code: string) => {
  const investor = signedIn(context);
  if (investor.promoCode) throw new Refusal('You have a promo code already.');
  const state = Object.hasOwn(codes, code) ? codes[code] : undefined;
  if (!state) throw new Refusal('We do not know that promo code.');
  if (state === 'expired') throw new Refusal('That promo code has expired.');
  Object.assign(investor, { promoCode: code, promoLinked: context.world.now });
};

export const promoCodes = area({
  flags: { 'enable-promo-nudge-drawer': true },
  routes: {
    'GET /promo-codes/': (_, context) => ({ claim: claimOf(context) }),
    'POST /promo-codes/:code/link': ({ params }, context) => {
      link(context, params.code!);
      return { claim: claimOf(context) };
    },
  },
});

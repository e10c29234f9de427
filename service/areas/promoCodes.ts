import { area } from '../area.ts';
import { accountsOf, type Context, ownAmong, signedIn } from '../context.ts';

const REWARD = '$50';

/** The promotion that the investor's code stands for, and what is left to do for its reward. */
const claimOf = (context: Context) => {
  const { promoCode } = signedIn(context);
  if (!promoCode) return null;
  const movements = ownAmong(context, context.world.movements);
  const isPending = !movements.some(({ kind, status }) => kind === 'deposit' && status === 'Completed');
  const firstStep = accountsOf(context).length > 0 ? 'pending-account-funding' : 'pending-account-creation';
  return {
    promoCode,
    pendingAction: isPending ? firstStep : 'none',
    copy: {
      header: 'Your promo code',
      pageText: `Make your first deposit, and we add ${REWARD} to your account.`,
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
      subtitle: `With this deposit you earn ${REWARD}. We add them to your account once it has arrived.`,
    },
  };
};

export const promoCodes = area({
  flags: { 'enable-promo-nudge-drawer': true },
  routes: { 'GET /promo-codes/': (_, context) => ({ claim: claimOf(context) }) },
});

import { area } from '../area.ts';
import { explainerScreens, feesSchedule, platformFees } from '../content/fees.ts';
import { pricingAnnouncement } from '../content/pricing.ts';
import { accountsOf, type Context, foundOrRefuse, ownAccount, signedIn } from '../context.ts';
import type { Account } from '../world/types.ts';

/** Requested account, or the investor's first one if the app has none selected. */
const requestedAccount = (context: Context, accountId: string | null | undefined): Account | undefined => {
  if (accountId) return ownAccount(context, accountId);
  const open = accountsOf(context).filter(({ active }) => active);
  const { defaultAccount } = signedIn(context);
  return open.find((account) => account.accountId === defaultAccount.accountId) ?? open[0];
};

const toPlanned = (
  destinations: readonly { amount?: number | null; strategyKey?: string | null }[] | null | undefined,
) => (destinations ?? []).map(({ amount, strategyKey }) => ({ strategy: strategyKey ?? 'cash', amount: amount ?? 0 }));

/** Id of the fee explainer, which is shown once per account. */
const explainerOf = ({ accountId }: Account) => `fees:${accountId}`;

export const fees = area({
  flags: { 'pricing-changes-evergreen': true },
  resolvers: {
    Query: {
      feeExplainerContent: (_, { accountId, destinations }, context) => {
        const account = requestedAccount(context, accountId);
        const id = account && explainerOf(account);
        return {
          feeExplainerContentId: id,
          showFeeExplainer: Boolean(id && account.paysFees && !signedIn(context).seen.includes(id)),
          screens: explainerScreens(context.world, account, toPlanned(destinations)),
        };
      },
      feesSchedule: (_, { accountId, destinations }, context) => {
        const account = requestedAccount(context, accountId);
        return account ? feesSchedule(context.world, account, toPlanned(destinations)) : null;
      },
      platformFeesContent: (_, { accountId, destinations }, context) =>
        platformFees(context.world, ownAccount(context, accountId), toPlanned(destinations)),
      pricingAnnouncement: (_, { accountId }, context) => {
        const account = requestedAccount(context, accountId);
        return account ? pricingAnnouncement(context.world, account) : null;
      },
    },
    Mutation: {
      markFeeExplainerSeen: (_, { contentId }, context) => {
        const { seen } = signedIn(context);
        const id = foundOrRefuse(
          accountsOf(context)
            .map(explainerOf)
            .find((own) => own === contentId),
          'explanation',
        );
        if (!seen.includes(id)) seen.push(id);
        return { success: true };
      },
    },
  },
});

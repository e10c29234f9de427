import { area } from '../area.ts';
import { recommendationIntro, recommendedDeposit } from '../content/recommendationPages.ts';
import { offeredStrategies } from '../content/strategyInfo.ts';
import { ownAccount, signedIn } from '../context.ts';
import { isIra } from '../world/contributions.ts';
import { limitsOf } from '../world/limits.ts';
import { isEligible, minimumsOf, relevantMinimum } from '../world/orders.ts';
import { accountTotal, cents, valueOf } from '../world/portfolio.ts';
import { recommendedShares } from '../world/recommendation.ts';

/** Limits and texts for the recommendation pages. */
export const recommendations = area({
  resolvers: {
    Query: {
      introScreenCopy: () => recommendationIntro,
      recommendationsInvestmentUi: () => recommendedDeposit,
      recommendationsMeta: (_, { accountId }, context) => {
        const account = ownAccount(context, accountId);
        const { world } = context;
        const { ira, maximumDeposit } = limitsOf(world, signedIn(context));
        const total = accountTotal(world, accountId);
        const shares = new Map(recommendedShares(world, account));
        return {
          currentAccountValue: total,
          maximumDeposit: isIra(account) ? ira.thisYear.remainingContribution : maximumDeposit,
          strategyMetas: offeredStrategies(context)
            .filter(({ key }) => isEligible(account, key))
            .map(({ key }) => ({
              strategyKey: key,
              balance: valueOf(world, accountId, key),
              idealBalance: cents(total * (shares.get(key) ?? 0)),
              minimumInitialDeposit: minimumsOf(account, key)?.initial,
              minimumIncrementalDeposit: minimumsOf(account, key)?.incremental,
              minimumDeposit: relevantMinimum(world, account, key),
            })),
        };
      },
    },
  },
});

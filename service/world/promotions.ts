import { individualAccountOf, ownerOf } from './accounts.ts';
import { today } from './portfolio.ts';
import { payReward, settle } from './settlement.ts';
import type { Investor, Movement, World } from './types.ts';

export const PROMOTION_REWARD = 50;

const promotionSource = (promoCode: string | undefined) => `Promo code ${promoCode}`;

export const promotionPaymentOf = (world: World, investor: Investor) =>
  world.movements.find(
    ({ accountId, source }) =>
      source === promotionSource(investor.promoCode) && ownerOf(world, accountId)?.userId === investor.userId,
  );

/** Pays the reward in cash once a deposit made after linking the code has settled. */
export const payPromotions = (world: World): Movement[] =>
  world.investors.flatMap((investor) => {
    const { userId, promoCode, promoLinked = 0 } = investor;
    const account = individualAccountOf(world, investor);
    const hasDeposited = world.movements.some(
      ({ accountId, kind, status, created }) =>
        kind === 'deposit' &&
        status === 'Completed' &&
        created >= promoLinked &&
        ownerOf(world, accountId)?.userId === userId,
    );
    if (!promoCode || !account || !hasDeposited || promotionPaymentOf(world, investor)) return [];
    const source = promotionSource(promoCode);
    const movement = payReward(world, account, { amount: PROMOTION_REWARD, source, due: world.now });
    settle(world, movement, today(world));
    return movement;
  });

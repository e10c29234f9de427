import { Refusal } from './refusal.ts';
import { payReward, nextClose } from './settlement.ts';
import type { Account, Gift, Investor, World } from './types.ts';

/** Invests received gift cards in an individual account, on their payout date. */
export const payGifts = (world: World, { gifts }: Investor, account: Account) => {
  for (const gift of gifts) {
    if (gift.role !== 'recipient' || gift.movementId) continue;
    const due = Math.max(gift.payout ?? 0, nextClose(world));
    const source = `Gift from ${gift.card.fromName}`;
    gift.movementId = payReward(world, account, { amount: gift.amount, strategy: 'corestone', source, due }).id;
    gift.status = 'claimed';
  }
};

/** A card can be sent once. A refusal changes nothing. */
export const sendGift = (world: World, gift: Gift, card: Gift['card']) => {
  if (gift.role !== 'sender' || gift.status !== 'unsent') throw new Refusal('This gift card has been sent already.');
  if (gift.expires <= world.now) throw new Refusal('This gift card has expired.');
  Object.assign(gift, { status: 'sent', sent: world.now, card });
};

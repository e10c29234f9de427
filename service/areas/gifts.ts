import { isEmailValid } from '../../src/core/validation/validators.ts';
import { area } from '../area.ts';
import { asRecord, asText } from '../body.ts';
import { type Context, foundOrRefuse, signedIn } from '../context.ts';
import { sendGift } from '../world/gifts.ts';
import { iso } from '../world/records.ts';
import { Refusal } from '../world/refusal.ts';
import type { Gift, Movement, World } from '../world/types.ts';
import { dollars, longDate, pastDate, summaryOf } from '../world/wording.ts';

const textsOf = (
  world: World,
  { role, status, amount, card, expires, sent = 0 }: Gift,
  payment: Movement | undefined,
) => {
  if (role === 'recipient') {
    const when =
      payment && `${payment.status === 'Completed' ? 'Invested' : 'Arrives'} ${pastDate(world, payment.due)}`;
    return { title: `${dollars(amount)} from ${card.fromName}`, subtitle: when ?? 'Waits for you' };
  }
  if (status === 'unsent')
    return { title: `${dollars(amount)} gift card`, subtitle: `Send it by ${longDate(expires)}` };
  const states = { sent: `Sent ${pastDate(world, sent)}`, claimed: 'Claimed', redeemed: 'Invested' };
  return { title: `To ${card.toName}`, subtitle: states[status] };
};

const giftRecord = ({ world }: Context, gift: Gift) => {
  const payment = world.movements.find(({ id }) => id === gift.movementId);
  return {
    giftId: gift.id,
    userRole: gift.role,
    status: payment?.status === 'Completed' ? 'redeemed' : gift.status,
    expiresAt: iso(gift.expires),
    card: { amount: gift.amount, ...gift.card },
    summary: {
      ...textsOf(world, gift, payment),
      sentOn: gift.sent && iso(gift.sent),
      paidOn: payment && iso(payment.due),
      transaction: payment && { summary: summaryOf(world, payment) },
    },
    promoDetails: gift.payout && { initialPayoutDate: iso(gift.payout) },
  };
};

const promoInfo = (context: Context) => {
  const { now } = context.world;
  const unsent = signedIn(context).gifts.filter(({ status, expires }) => status === 'unsent' && expires > now);
  if (!unsent.length) {
    return { title: 'Gift cards', subtitle: 'When there is a gift card for you to pass on, you find it here.' };
  }
  const last = Math.min(...unsent.map(({ expires }) => expires));
  return {
    title: 'Give somebody their first investment',
    subtitle: 'Your gift cards are prepaid. Sending them costs you nothing.',
    details: {
      strategy: { title: 'Invested in Corestone', subtitle: 'From the day on which your friend opens an account' },
      expiration: { title: `Send them by ${longDate(last)}`, subtitle: 'After that they expire' },
    },
  };
};

const readCard = (body: Record<string, unknown>): Gift['card'] => {
  const { toName, fromName, message, backgroundColor, emoji } = asRecord(body.customizations);
  const card = { toEmail: asText(body.toEmail), toName: asText(toName), fromName: asText(fromName) };
  if (!isEmailValid(card.toEmail)) throw new Refusal('Please enter a valid e-mail address.');
  if (!card.toName || !card.fromName) throw new Refusal('Please tell us who it is for, and who it is from.');
  const look = { backgroundColor: asText(backgroundColor), emoji: asText(emoji) };
  return { ...card, message: asText(message).slice(0, 80), customizations: look };
};

export const gifts = area({
  routes: {
    'GET /gifts': (_, context) => ({
      gifts: signedIn(context).gifts.map((gift) => giftRecord(context, gift)),
      promoInfo: promoInfo(context),
    }),
    'POST /gifts/:giftId/send': ({ params, body }, context) => {
      const gift = foundOrRefuse(
        signedIn(context).gifts.find(({ id }) => id === params.giftId),
        'gift card',
      );
      const card = readCard(body);
      sendGift(context.world, gift, card);
      const subject = `${card.fromName} sent you ${dollars(gift.amount)} to invest`;
      context.backend.sendMail({ to: card.toEmail!, subject });
      return { gift: giftRecord(context, gift), promoInfo: promoInfo(context) };
    },
  },
});

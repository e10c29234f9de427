/*
 * Variant of the investor without an account who has an invitation with an unclaimed reward and a
 * gift on its way to her. Personal fields are given as data, whereas begin adds the two records to
 * the world.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as nia } from './nia.ts';

export const investor = variantOf(nia, 'gift', {
  purpose: 'no account yet; invited, with a gift and a reward that wait for one',
  person: { record: { referrerId: 'gwen', receivedGift: true } },
  begin: (world, at) => {
    // The id joins the base's user id and the variant's name; without such an investor the
    // destructuring would throw.
    const { invitations, gifts } = world.investors.find(({ userId }) => userId === 'nia-gift')!;
    invitations.push({
      id: 'friend-joel',
      name: 'Joel Castellanos',
      date: at('2026-02-23'),
      funded: true,
      reward: { id: 'nia-reward', amount: 50, status: 'unclaimed' },
    });
    gifts.push({
      id: 'gift-nia',
      role: 'recipient',
      status: 'sent',
      amount: 100,
      card: {
        fromName: 'Gwen',
        toName: 'Nia',
        toEmail: 'nia+gift@example.com',
        message: 'Your future self says thank you.',
        customizations: { backgroundColor: '#456BF2', emoji: '🎁' },
      },
      expires: at('2026-06-30'),
      sent: at('2026-03-11'),
      payout: at('2026-03-27'),
    });
  },
});

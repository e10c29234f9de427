import { glyphIcon, image, pictureOf } from '../ui.ts';
import { fees } from '../world/fees.ts';
import type { Account, World } from '../world/types.ts';
import { exactDollars, percent, placeName } from '../world/wording.ts';
import { capitalised, nameOf, tierTexts } from './fees.ts';

/** Rate before the change, the same for all accounts. */
const FORMER_RATE = 0.0075;

/** Announcement of new fees, with their effect on an account. */
export const pricingAnnouncement = (world: World, account: Account) => {
  const { tier, rows, yearly } = fees(world, account);
  const invested = rows.filter(({ strategy }) => strategy !== 'cash');
  const former = invested.reduce((sum, { amount }) => sum + amount * FORMER_RATE, 0);
  return {
    headerImage: image({ light: pictureOf.photo('peaks'), dark: pictureOf.photo('peaks-night') }),
    footer: { confirmButtonLabel: 'Got It' },
    showFeeSummaryCTA: invested.length > 0,
    pages: [
      {
        __typename: 'PricingAnnouncementPageOverview' as const,
        title: 'Our fees go down',
        subtitle: 'From now on the advisory fee falls **as your deposits grow**. You don’t have to do anything.',
        rows: [
          {
            eyebrow: 'Advisory fee',
            title: `From ${percent(FORMER_RATE)} to ${percent(tier.rate)}`,
            body: `For your ${nameOf(account)}, and for everything in it.`,
            badge: 'Lower',
            badgeAccent: true,
          },
          {
            eyebrow: 'Index Portfolio',
            title: 'Free',
            body: 'There is no advisory fee on it, and none on cash.',
            badge: 'As before',
            badgeAccent: false,
          },
        ],
      },
      {
        __typename: 'PricingAnnouncementPageFeeComparison' as const,
        title: 'What you pay',
        current: {
          eyebrow: 'Before',
          value: percent(FORMER_RATE),
          valueLabel: 'a year',
          subtext: invested.length ? exactDollars(former) : null,
        },
        new: {
          eyebrow: 'Now',
          value: percent(tier.rate),
          valueReference: '1',
          valueLabel: 'a year',
          subtext: invested.length ? exactDollars(yearly) : null,
        },
        feeBreakdown: invested.length
          ? {
              title: 'Your new fee',
              body: `Based on what is invested in your ${nameOf(account)} now.`,
              header: { label: 'Strategy', value: 'A year' },
              rows: invested.map(({ strategy, amount, rate, fullRate }) => ({
                label: placeName(world, account.accountId, strategy),
                value: exactDollars(amount * rate),
                originalValue: rate < fullRate ? exactDollars(amount * fullRate) : null,
              })),
              total: { label: 'Total', value: exactDollars(yearly), reference: '1' },
              references: [
                { reference: '1', description: 'A quarter of it is taken from your cash every three months.' },
              ],
            }
          : null,
        references: [
          { reference: '1', description: 'By the **net deposits** of your account: paid in, less taken out.' },
        ],
      },
      {
        __typename: 'PricingAnnouncementPageFeeSchedule' as const,
        title: 'More deposits, lower fees',
        rows: tierTexts.map(({ fee, threshold }) => ({
          netDeposits: capitalised(threshold),
          current: percent(FORMER_RATE),
          new: fee,
        })),
        disclaimer: {
          text: 'Yearly fees, as a share of what is invested.',
          details: {
            title: 'Net deposits',
            body: 'What you have paid into an account, less what you have taken out of it. Gains and losses don’t count. Each account counts separately.',
          },
        },
      },
      {
        __typename: 'PricingAnnouncementPageValueProps' as const,
        title: 'What stays as it is',
        valueProps: [
          {
            icon: glyphIcon('eye'),
            title: 'Watched every day',
            subtitle: 'The same team looks after your strategies.',
          },
          {
            icon: glyphIcon('coins'),
            title: 'No fee to move money',
            subtitle: 'Pay in and take out as often as you like.',
          },
          { icon: glyphIcon('chat-circle'), title: 'People who answer', subtitle: 'Ask us anything, at any time.' },
        ],
      },
    ],
    faqs: [
      {
        question: 'Do I have to do anything?',
        answerText: 'No. The new fee already applies to your account.',
      },
      {
        question: 'What does the fee include?',
        answerChecklist: [
          { checked: true, text: 'Managing your strategies' },
          { checked: true, text: 'Deposits and withdrawals' },
          { checked: false, text: 'What the strategies themselves cost' },
        ],
      },
      {
        question: 'When do I reach the next lower fee?',
        answerText: 'On the day after your net deposits reach it. It applies to everything in the account.',
      },
    ],
  };
};

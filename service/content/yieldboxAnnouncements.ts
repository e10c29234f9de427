import { accountsOf, type Context } from '../context.ts';
import { goTo, pictureOf } from '../ui.ts';
import { earningsOf } from '../world/cashEarnings.ts';
import { comparedFunds } from '../world/cashFunds.ts';
import { CASH_RATE } from '../world/catalogue.ts';
import { isIra } from '../world/contributions.ts';
import { exactDollars, longDate, monthName, percent } from '../world/wording.ts';
import { fundPicture, meaningOfYield } from './yieldbox.ts';

// Yieldbox drawers on the home page.

/** Latest monthly payment by account. Later earnings are still pending. */
export const monthlySummary = (context: Context) => {
  const { world } = context;
  const accounts = accountsOf(context).map((account) => ({ ...account, ...earningsOf(world, [account.accountId]) }));
  const latest = Math.max(0, ...accounts.map(({ lastPayment }) => lastPayment?.paid ?? 0));
  const paid = accounts.flatMap(({ accountId, label, lastPayment }) =>
    lastPayment?.paid === latest ? [{ accountId, label, payment: lastPayment }] : [],
  );
  const total = paid.reduce((sum, { payment }) => sum + payment.amount, 0);
  const pending = accounts.reduce((sum, account) => sum + account.pending, 0);
  const month = monthName(latest || world.now);
  const picture = pictureOf.glyph('coins');
  return {
    title: `You earned ${exactDollars(total)} in ${month}`,
    icon: { assetUri: picture },
    accounts: paid.map(({ accountId, label, payment: { id, kind, amount, paid: time } }) => ({
      accountId,
      accountLabel: label,
      earnings: [
        {
          id,
          label: kind === 'dividend' ? 'Yieldbox dividend' : 'Interest',
          datePaidFormatted: longDate(time),
          amountPaidFormatted: exactDollars(amount),
          imageUrl: pictureOf.badge('yieldbox'),
          paymentType: `${kind}_payment`,
        },
      ],
    })),
    lineItems: [
      { key: 'total_earnings', label: `Total in ${month}`, value: exactDollars(total) },
      ...paid.map(({ accountId, label, payment }) => ({
        key: `account:${accountId}`,
        label,
        value: exactDollars(payment.amount),
      })),
      { key: 'interest_pending', label: 'Pending Interest', value: exactDollars(pending) },
    ],
    shareCopy: 'Share Yieldbox with a friend, and both of you get a bonus.',
  };
};

/** Announces that cash has moved to a better fund. In an IRA no fund is better than another. */
export const rebalance = (context: Context) => {
  const { investor } = context;
  const account = accountsOf(context).find((each) => !isIra(each));
  if (!investor || !account) return {};
  const { funds, active } = comparedFunds(investor, account);
  const before = funds.find((fund) => fund !== active)!;
  const fund = ({ name, ticker, ...rest }: typeof active) => ({
    displayName: name,
    ticker,
    imageUrl: fundPicture({ name, ticker, ...rest }),
    yield: percent(rest.yield),
    breakdown: [{ label: 'It pays', value: percent(CASH_RATE) }],
    breakdownTotal: { label: 'Worth to you', value: percent(rest.yield) },
  });
  return {
    type: 'topline',
    title: `Your cash moved to ${active.name}`,
    subheader: 'It leaves you more than any other fund.',
    startingFund: fund(before),
    endingFund: fund(active),
    accountId: account.accountId,
    accountLabel: account.label,
    beforeText: { yieldBefore: percent(before.yield), yieldBeforeLabel: before.name },
    afterText: { yieldAfter: percent(active.yield), yieldAfterLabel: active.name },
    disclaimerRowCaption: 'There is nothing you need to do, and you lost no interest.',
    disclaimer: `${meaningOfYield(investor)} Rates can change every day.`,
    primaryCta: {
      text: 'See Your Yieldbox',
      action: goTo('Strategy/CashV2', {}, { analyticsEvent: { eventName: 'rebalance-drawer-opened-yieldbox' } }),
    },
  };
};

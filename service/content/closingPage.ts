/*
 * Composes the first page an investor sees when closing an account. Three cases are tried in turn:
 * something prevents closing, the account is empty, or there is money to sell. Only the last can
 * carry the table, drawers and fee notice for interval funds, which take longer to sell than
 * everything else.
 */
import { findStrategy } from '../world/catalogue.ts';
import { closingFeeOf, intervalFundsOf, obstacleToClosing } from '../world/closing.ts';
import { isIra } from '../world/contributions.ts';
import { payoutTime } from '../world/payouts.ts';
import { accountTotal, valueOf } from '../world/portfolio.ts';
import type { Account, World } from '../world/types.ts';
import { dollars, exactDollars, longDate } from '../world/wording.ts';

/**
 * An IRA's label stands alone, so "Roth IRA" gives "Close your Roth IRA", while "Individual" gives
 * "Close your Individual account".
 */
const titleOf = (account: Account) => `Close your ${account.label}${isIra(account) ? '' : ' account'}`;

/**
 * The blank line between the two texts makes them separate Markdown paragraphs.
 */
const emptyPage = (account: Account) => ({
  title: titleOf(account),
  bodyText: [
    'There is no money in this account, so it closes as soon as you press the button below.',
    '**This can’t be undone.** You can open a new account at any time.',
  ].join('\n\n'),
  ctaText: 'Close Account',
});

/**
 * Expects at least one fund, and keys that the catalogue knows, since a missing strategy would
 * throw when its name is read. Amounts in the table are raw values, whereas dates are already
 * worded. Without a fee the last spread receives false and adds nothing, so both fee fields are
 * absent.
 */
const fundParts = (world: World, account: Account, funds: string[]) => ({
  intervalFundSubheader: 'What happens to your money',
  intervalFundViewFaqText: 'Questions?',
  intervalFundTable: {
    strategyColumnName: 'Strategy',
    nextWithdrawalColumnName: 'Next withdrawal',
    rows: funds.map((key) => ({
      displayName: findStrategy(key)!.name,
      amount: valueOf(world, account.accountId, key),
      nextWithdrawalDate: longDate(payoutTime(world, key)),
    })),
  },
  intervalFundDoubleCheckDrawer: {
    header: 'Before you go on',
    subheader: 'By closing this account you agree that',
    bulletList: [
      'interval funds are sold on their next withdrawal date, at the price of that day.',
      'everything else is sold within a few days.',
      'none of these sales can be called off.',
    ],
    primaryCtaText: 'I Agree',
    dismissCtaText: 'Go Back',
  },
  intervalFundFaqDrawer: {
    header: 'About interval funds',
    subheader: 'They hold what can’t be sold every day.',
    faqList: [
      {
        question: 'When do I get my money?',
        answer: 'Interval funds pay out **four times a year**. The money is in your bank 2-4 business days later.',
      },
      {
        question: 'What is it worth until then?',
        answer: 'It stays invested, so its value can still rise and fall.',
      },
    ],
    ctaText: 'Got It',
  },
  ...(closingFeeOf(world, account) > 0 && {
    iraWithIntervalClosureFeeSubheader: 'Closing fee',
    iraWithIntervalClosureFeeBody: `An IRA that holds interval funds costs **${dollars(closingFeeOf(world, account))}** to close. We take it from what you get.`,
  }),
});

/** First page of closing an account: consequences and choices, or the reason why it isn't possible. */
export const closingPage = (world: World, account: Account) => {
  const { accountId } = account;
  // Checked before the balance, so an empty account that can't be closed shows the reason and not
  // a button.
  const obstacle = obstacleToClosing(world, account);
  // An empty button text hides the button, which could only fail.
  if (obstacle) return { title: titleOf(account), bodyText: obstacle, ctaText: '' };
  const total = accountTotal(world, accountId);
  // Returning here keeps an empty account from being told about sales and taxes.
  if (total === 0) return emptyPage(account);
  // The same list decides on the extra paragraph and on the fund fields, so neither appears
  // without the other.
  const funds = intervalFundsOf(world, account);
  // With no funds the last spread receives 0 and adds no fields. The list items are joined by
  // single line breaks within one text, so they stay one Markdown list between the paragraphs.
  return {
    title: titleOf(account),
    bodyText: [
      `We will sell everything in this account, now worth **${exactDollars(total)}**, and send the money to your bank.`,
      '- Recurring transfers into it end.\n- Selling can affect this year’s taxes.\n- Your statements and tax documents stay in the app.',
      '**This can’t be undone.**',
      // Introduces the table of funds.
      ...(funds.length ? ['Interval funds take longer: they are sold on their next withdrawal date.'] : []),
    ].join('\n\n'),
    ctaText: 'Continue',
    ...(funds.length && fundParts(world, account, funds)),
  };
};

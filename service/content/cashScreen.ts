/*
 * Builds the cash page from figures that the caller has already worked out, for one account or for
 * all of them together. A missing account means all accounts: the balance drawer is labelled
 * accordingly and the progress bar is left out. The investor's settings choose between the offers
 * on the page, namely confirming interest and trying Yieldbox. The rate comes from one constant,
 * so the chip, the rows and the drawers agree.
 */
import { type Context, flagFor } from '../context.ts';
import { chipIcon, color, custom, glyphIcon, openDrawer, openText, pictureOf, plainColor } from '../ui.ts';
import { CASH_RATE } from '../world/catalogue.ts';
import { cents } from '../world/portfolio.ts';
import type { Account } from '../world/types.ts';
import { dollars, exactDollars, percent } from '../world/wording.ts';
import { strategyHeader } from './strategyScreen.ts';
import { promoAction } from './yieldbox.ts';

// Cash page for investors without Yieldbox.

const themed = (name: string) => ({
  __typename: 'RemoteLightDarkIcon' as const,
  _origin: 'REMOTE_LIGHT_DARK',
  lightDarkAsset: pictureOf.glyph(name),
});

/**
 * Sent along even while the investor has yet to confirm interest; the enable field beside it is
 * what tells the two states apart.
 */
const congrats = {
  icon: themed('sparkle'),
  header: 'Your cash earns interest.',
  body: `It grows by ${percent(CASH_RATE)} a year, a little every day.`,
};

/** Longer than a phone's screen. */
const insurance = openDrawer('cash_fdic_insured', {
  title: 'How your cash is insured',
  items: [
    'Your cash does not stay with us. Every evening it goes to banks that take part in our program, and every one of them insures what it holds.',
    'A bank insures up to $250,000 for each person. We spread your cash over eight of them, so that $2 million are covered.',
    'What lies above that is kept at the last bank of the list, where it is not insured.',
    'Cash that you hold at one of these banks yourself counts towards its limit. Tell us, and we leave that bank out for you.',
    'Joint accounts count for each owner. Retirement accounts have a limit of their own.',
    'While your cash is on its way to a bank or back, it is protected as securities are: up to $250,000 for each person.',
    'The insurance pays when a bank fails. It has nothing to do with the rate, which can change on any day.',
    'What you have invested is not insured against losses.',
  ],
});

/**
 * Amounts behind the page and its balance drawer. Money that left the account is given as a
 * positive number, and partsOf adds the minus sign.
 */
type Figures = {
  name: string;
  /**
   * Includes the interest and is already reduced by withdrawals and fees, which is why partsOf can
   * work backwards from it.
   */
  balance: number;
  /** Since the first deposit. */
  earned: number;
  /**
   * Part of earned, not in addition to it. The difference between the two is the interest of
   * earlier years.
   */
  earnedThisYear: number;
  /** Withdrawn to a bank or moved into strategies. */
  takenOut: number;
  /**
   * Has to cover the same period as earned and takenOut, or the derived amount added would be
   * wrong.
   */
  fees: number;
  /**
   * Used only for the notice at the top, which disappears at zero. The split of the balance does
   * not take it into account.
   */
  onItsWay: number;
};

/**
 * Derives what was added instead of asking for it, so that the rows and this year's interest sum
 * to the balance. With a balance of 1,050, 80 earned, 30 of it this year, 200 taken out and 10 in
 * fees, 1,180 was added: 1,180 - 200 - 10 + 50 + 30 = 1,050.
 */
const partsOf = ({ balance, earned, earnedThisYear, takenOut, fees }: Figures): [label: string, amount: number][] => [
  ['Added', cents(balance - earned + takenOut + fees)],
  ['Taken out or invested', -takenOut],
  ['Fees', -fees],
  ['Interest from earlier years', cents(earned - earnedThisYear)],
];

/**
 * Rows with an amount of zero are dropped, including the negative zero that partsOf makes of a
 * zero withdrawal or fee. This year's interest and the total are listed even at zero, so the
 * drawer is never without figures.
 */
const balanceSplit = (account: Account | undefined, figures: Figures) => ({
  eyebrow: account?.label ?? 'All accounts',
  title: 'What makes up your cash',
  content: `It earns ${percent(CASH_RATE)} a year. The rate can change.`,
  items: [
    ...partsOf(figures).flatMap(([key, amount]) => (amount ? { key, value: exactDollars(amount) } : [])),
    { key: 'Interest this year', value: exactDollars(figures.earnedThisYear) },
    { rule: true },
    { key: 'Total', value: exactDollars(figures.balance) },
  ],
});

/**
 * Offered until the investor earns interest, and also when no investor is known. Its link opens
 * the same insurance drawer as the last question on the page.
 */
const enable = {
  icon: themed('coins'),
  title: 'Confirm your interest',
  body: `Your cash may earn ${percent(CASH_RATE)} a year. Confirm once how it is kept.`,
  learn: { text: 'How it is kept', uiAction: insurance },
  enable: { text: 'Confirm', uiAction: custom('ENABLE_CASH') },
};

/**
 * Takes the name of a glyph and one colour for each theme, so a new reason needs both colours.
 */
const reason = (icon: string, light: string, dark: string, title: string, body: string) => ({
  color: color({ light, dark }),
  icon: themed(icon),
  title,
  body,
});

/**
 * Balance at which the bar is full. It is also printed at the bar's right end, so both change
 * together.
 */
const CUSHION = 10_000;

/**
 * The share is a fraction of one: a balance of 2,500 gives 0.25, and one above the cushion gives
 * more than 1. The page adds this section only for a single account.
 */
const progress = (balance: number) => ({
  __typename: 'UiCashStrategySectionDepositProgress' as const,
  sectionId: 'progress',
  icon: glyphIcon('bank'),
  title: 'Your cushion',
  body: 'Three months of expenses are a good start.',
  bar: {
    color: plainColor('#4FE8C1'),
    percent: balance / CUSHION,
    left: exactDollars(balance),
    right: dollars(CUSHION),
  },
  learn: { text: 'Why a cushion?', uiAction: openText('So that you need not sell when prices are low.') },
});

/**
 * The null background must follow the spread, or the picture from strategyHeader would win. The
 * Yieldbox card needs an investor who has not enabled it and a flag that is on; either condition
 * failing removes the section. Its action uses the selected account, and the investor's default
 * account when all accounts are shown.
 */
export const cashScreen = ({ backend, investor }: Context, account: Account | undefined, figures: Figures) => ({
  // No picture, because the account selector on top of it would be unreadable.
  header: {
    ...strategyHeader({ key: 'cash', name: figures.name, organisationName: 'Velor', assetType: 'Cash' }),
    headerBackgroundImage: null,
  },
  footerCTA: { text: 'Add Cash' },
  alertCallout: figures.onItsWay
    ? {
        variant: 'WARNING' as const,
        message: `${exactDollars(figures.onItsWay)} is on its way. It earns from the day on which it arrives.`,
      }
    : null,
  sections: [
    {
      __typename: 'UiCashStrategySectionCashBalance' as const,
      sectionId: 'balance',
      subtitle: 'Balance',
      balance: exactDollars(figures.balance),
      chip: {
        title: `${percent(CASH_RATE)} interest`,
        icon: chipIcon('percent'),
        action: openDrawer('strategy/cash/balance-split', balanceSplit(account, figures)),
      },
    },
    {
      __typename: 'UiCashStrategySectionStatRows' as const,
      sectionId: 'figures',
      rows: [
        {
          label: 'Rate',
          value: percent(CASH_RATE),
          icon: glyphIcon('percent'),
          moreInfo: openText('What your cash earns in a year.'),
        },
        { label: 'Earned this year', value: exactDollars(figures.earnedThisYear), icon: glyphIcon('coins') },
      ],
    },
    {
      __typename: 'UiCashStrategySectionEnableOrCongrats' as const,
      sectionId: 'opt-in',
      enable: investor?.earnsInterest ? null : enable,
      congrats,
    },
    ...(investor?.yieldboxEnabled || !flagFor({ backend, investor }, 'yieldbox')
      ? []
      : [
          {
            __typename: 'UiCashStrategySectionMiniContentCard' as const,
            sectionId: 'yieldbox-card',
            icon: glyphIcon('sparkle'),
            header: 'Try Yieldbox',
            subheader: 'It finds the best rate for you.',
            action: promoAction(account?.accountId ?? investor?.defaultAccount.accountId),
            canBeDismissed: false,
          },
        ]),
    ...(account ? [progress(figures.balance)] : []),
    {
      __typename: 'UiCashStrategySectionWhy' as const,
      sectionId: 'why',
      title: 'Why keep cash here?',
      whys: [
        reason('shield-check', '#DFE8FF', '#2A3A5E', 'Insured', 'Up to $2 million, at eight banks.'),
        reason('arrow-line-up', '#CAF8EC', '#33584E', 'Ready', 'At your bank within five days.'),
        reason('percent', '#FFEED4', '#624314', 'Growing', 'Interest is added every day.'),
      ],
    },
    {
      __typename: 'UiCashStrategySectionFAQ' as const,
      sectionId: 'questions',
      title: 'Questions',
      rows: [
        {
          label: 'When do I get my interest?',
          icon: glyphIcon('caret-right'),
          action: openText('It is added every day, and listed once a month.'),
        },
        {
          label: 'Can I take my cash out at any time?',
          icon: glyphIcon('caret-right'),
          action: openText('Yes. It reaches your bank within five days.'),
        },
        { label: 'Is my cash insured?', icon: glyphIcon('caret-right'), action: insurance },
      ],
    },
    {
      __typename: 'UiCashStrategySectionTextBlock' as const,
      sectionId: 'about',
      title: 'About your cash',
      body: 'Money that is not invested earns interest every day and is ready when you need it.',
    },
  ],
});

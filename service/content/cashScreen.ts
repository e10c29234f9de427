import type { Context } from '../context.ts';
import { chipIcon, color, custom, glyphIcon, openText, pictureOf, plainColor } from '../ui.ts';
import { CASH_RATE } from '../world/catalogue.ts';
import type { Account } from '../world/types.ts';
import { dollars, exactDollars, percent } from '../world/wording.ts';
import { strategyHeader } from './strategyScreen.ts';
import { promoAction } from './yieldbox.ts';

// The page of cash for those who don't have Yieldbox.

const themed = (name: string) => ({
  __typename: 'RemoteLightDarkIcon' as const,
  _origin: 'REMOTE_LIGHT_DARK',
  lightDarkAsset: pictureOf.glyph(name),
});

const congrats = {
  icon: themed('sparkle'),
  header: 'Your cash earns interest.',
  body: `It grows by ${percent(CASH_RATE)} a year, a little every day.`,
};

const enable = {
  icon: themed('coins'),
  title: 'Confirm your interest',
  body: `Your cash may earn ${percent(CASH_RATE)} a year. Confirm once how it is kept.`,
  learn: { text: 'How it is kept', uiAction: openText('At several banks, each of which insures its part.') },
  enable: { text: 'Confirm', uiAction: custom('ENABLE_CASH') },
};

const reason = (icon: string, light: string, dark: string, title: string, body: string) => ({
  color: color({ light, dark }),
  icon: themed(icon),
  title,
  body,
});

const CUSHION = 10_000;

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

type Figures = { name: string; balance: number; earnedThisYear: number; onItsWay: number };

export const cashScreen = (
  { investor }: Context,
  account: Account | undefined,
  { name, balance, earnedThisYear, onItsWay }: Figures,
) => ({
  header: strategyHeader({ key: 'cash', name, organisationName: 'Velor', assetType: 'Cash' }),
  footerCTA: { text: 'Add Cash' },
  alertCallout: onItsWay
    ? {
        variant: 'info' as const,
        message: `${exactDollars(onItsWay)} is on its way. It earns from the day on which it arrives.`,
      }
    : null,
  sections: [
    {
      __typename: 'UiCashStrategySectionCashBalance' as const,
      sectionId: 'balance',
      subtitle: 'Balance',
      balance: exactDollars(balance),
      chip: {
        title: `${percent(CASH_RATE)} interest`,
        icon: chipIcon('percent'),
        action: openText('What your cash earns in a year. The rate can change.'),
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
        { label: 'Earned this year', value: exactDollars(earnedThisYear), icon: glyphIcon('coins') },
      ],
    },
    {
      __typename: 'UiCashStrategySectionEnableOrCongrats' as const,
      sectionId: 'opt-in',
      enable: investor?.earnsInterest ? null : enable,
      congrats,
    },
    ...(investor?.yieldboxEnabled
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
    ...(account ? [progress(balance)] : []),
    {
      __typename: 'UiCashStrategySectionWhy' as const,
      sectionId: 'why',
      title: 'Why keep cash here?',
      whys: [
        reason('shield-check', '#DFE8FF', '#2A3A5E', 'Insured', 'Up to $2 million, at eight banks.'),
        reason('arrow-line-up', '#CAF8EC', '#33584E', 'Ready', 'At your bank on the next trading day.'),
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
          action: openText('Yes. It reaches your bank on the next trading day.'),
        },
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

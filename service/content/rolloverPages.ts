import { type Call, callTime } from '../callPage.ts';
import type { Context } from '../context.ts';
import { custom, goTo, image, logo, openDrawer, openLink, pictureOf, startFunding } from '../ui.ts';
import { webPageOf } from '../webPage.ts';
import { isInvestable } from '../world/activity.ts';
import { iso } from '../world/records.ts';
import { canCancelRollover, rolloverSteps } from '../world/rollovers.ts';
import type { Account, Rollover, World } from '../world/types.ts';
import { dollars, exactDollars, longDate, shortDate } from '../world/wording.ts';

// Pages of a rollover. `areas/retirement.ts` decides which one comes next.

/** Providers of outside retirement accounts. */
export const providers = [
  ['Granite Retirement', 'www.graniteretirement.example'],
  ['Lakeside Plans', 'www.lakesideplans.example'],
  ['Bluestem Funds', 'www.bluestemfunds.example'],
  ['Cedar & Vale', 'www.cedarvale.example'],
  ['Copperline', 'invest.copperline.example'],
  ['Fernwood Mutual', 'www.fernwoodmutual.example'],
  ['Harborlight Savings', 'www.harborlight.example'],
  ['Northfield Trust', 'www.northfieldtrust.example'],
  ['Old Mill Bank', 'www.oldmillbank.example'],
  ['Summit Ridge Brokerage', 'www.summitridge.example'],
  ['Teachers & Nurses Pension Fund of Greater Tidewater', 'members.teachers-and-nurses-tidewater.example/retirement'],
  ['Wrenfield Advisors', 'www.wrenfield.example'],
].map(([name, url]) => ({ id: name!.toLowerCase().replaceAll(/[^a-z]+/g, '-'), name: name!, url: url! }));

export type Provider = (typeof providers)[number];

const help = { analyticsEvent: { eventName: 'rollover-help--tap' } };
const back = { exitButtonInfo: { exitScreenType: 'GO_BACK' as const }, helpButtonInfo: help };
const home = { exitButtonInfo: { exitScreenType: 'GO_HOME' as const }, helpButtonInfo: help };

/** Pictures of the provider and of this service. */
const fromTo = (provider: string) => ({
  size: 'LARGE' as const,
  icons: [logo(provider), logo('Velor')],
  accentIcon: logo('On its way'),
});

const callout = (glyph: string, title: string, subtitle?: string) => ({
  icon: image(pictureOf.glyph(glyph)),
  title: { text: title },
  subtitle: subtitle ? { text: subtitle } : undefined,
});

const callouts = (...body: ReturnType<typeof callout>[]) => ({ __typename: 'CalloutsGrid' as const, body });

const descriptions = (title: string, rows: [key: string, value: string][]) => ({
  __typename: 'DescriptionsGrid' as const,
  title,
  body: rows.map(([key, value]) => ({ key, value })),
});

const timeline = (steps: { title: string; details: string; isCompleted: boolean }[]) => {
  const next = steps.findIndex(({ isCompleted }) => !isCompleted);
  return {
    __typename: 'TimelineSteps' as const,
    timelineSteps: steps.map((step, place) => ({
      ...step,
      isHidden: false,
      isWarning: false,
      highlightText: place === next ? 'Up next' : null,
    })),
  };
};

/** Masks a number except for its last digits. */
const shortNumber = (number: string) => `•••• ${number.slice(-4)}`;

const outsideNames: Record<Rollover['outside']['type'], string> = {
  '401k': '401(k)',
  ira_roth: 'Roth IRA',
  ira_traditional: 'Traditional IRA',
};

export const errorPage = {
  ...home,
  title: 'That did not work',
  subtitle: 'Nothing was changed. Your transfer may have come too far to be canceled. We are here if you need us.',
  primaryCta: { text: 'See your activity', action: goTo('ActivityCenter') },
};

export const introOfIra = (rolloverType: string) => ({
  ...back,
  title: 'Bring your IRA over to Velor',
  subtitle: 'We ask your provider for the money. It comes straight to us, so there are no taxes and no penalties.',
  headerIcons: { size: 'LARGE' as const, icons: [logo('Your retirement savings'), logo('Velor')] },
  bodySection: [
    callouts(
      callout('clock', 'Takes about 2 minutes', 'Have your account number at hand.'),
      callout('shield-check', 'No taxes, no penalties', 'The money never leaves your retirement savings.'),
      callout('check-circle', 'Follow each step', 'You can see here how far it has come.'),
    ),
  ],
  primaryCta: { text: 'Find Your Provider', action: goTo('Rollover/Providers', { rolloverType }) },
});

export const introOf401k = (accountId: string, rolloverType: string) => ({
  ...back,
  title: 'Bring your 401(k) over to Velor',
  subtitle: 'Your plan has to send the money itself. We tell you what to ask for, or make the call together with you.',
  headerIcons: { size: 'LARGE' as const, icons: [logo('Your retirement savings'), logo('Velor')] },
  bodySection: [
    callouts(
      callout('phone', 'With somebody at your side', 'Our concierge has done this many times.'),
      callout('shield-check', 'No taxes, no penalties', 'The money never leaves your retirement savings.'),
    ),
  ],
  primaryCta: {
    text: 'Continue',
    action: goTo('IRARolloverNavigateToScreen', {
      accountId,
      retirementType: 'EMPLOYER_SPONSORED_401K',
      params: { rolloverAccountInfo: { rolloverType } },
    }),
  },
});

/** Page for booking a call. It needs the app's port for the link back, and the current time of the service. */
const callPage = (context: Context) => {
  const { port } = new URL(`http://${context.header('host') ?? 'localhost:3000'}`);
  return webPageOf(context, `/book-a-call?port=${port}&now=${iso(context.world.now)}`);
};

export const choiceFor401k = (context: Context) => ({
  ...back,
  title: 'How would you like to go on?',
  subtitle: 'Both ways are free, and you can change your mind.',
  bodySection: [
    {
      __typename: 'BoxButtonGrid' as const,
      _sectionType: 'UiRetirementRolloverFundingBoxButtonGrid',
      body: [
        {
          boxButtonTitle: 'Book a call',
          boxButtonSubtitle: 'We call your plan together. It takes about half an hour.',
          calloutsGrid: { body: [callout('check-circle', 'Recommended')] },
          action: openLink(callPage(context)),
        },
        {
          boxButtonTitle: 'Send me the instructions',
          boxButtonSubtitle: 'An e-mail tells you what to ask your plan for, word by word.',
          action: custom('NAVIGATE_RETIREMENT_SUBMIT_ROLLOVER_INTENT'),
        },
      ],
    },
  ],
});

export const unknownCall = {
  ...home,
  title: 'We know of no such call',
  subtitle: 'If you have just booked one, please look for our e-mail, or write to us.',
  primaryCta: { text: 'Back to Home', action: goTo('Home') },
};

export const bookedCall = ({ time, assignedTo, provider }: Call) => ({
  ...home,
  title: 'Your call is booked',
  subtitle: `${assignedTo} will call you. Have your latest statement at hand.`,
  headerIcons: fromTo(provider),
  bodySection: [
    timeline([
      { title: 'Call booked', details: `With ${assignedTo}`, isCompleted: true },
      { title: 'Your call', details: callTime(time), isCompleted: false },
      { title: 'Your plan sends the money', details: 'Usually within two weeks', isCompleted: false },
      { title: 'Money arrives', details: 'We tell you as soon as it is here', isCompleted: false },
    ]),
  ],
  primaryCta: { text: 'Back to Home', action: goTo('Home') },
});

export const NUMBER = /^[A-Z0-9]{4}-[A-Z0-9]{4}$/;

export const numberPage = (provider: Provider, rolloverType: string) => ({
  ...back,
  title: `Your account at ${provider.name}`,
  subtitle: 'Both stand on your latest statement, and on the provider’s web site.',
  headerIcons: { size: 'SMALL' as const, icons: [logo(provider.name), logo('Velor')] },
  bodySection: [
    {
      __typename: 'InputRow' as const,
      id: 'rolloverAccountNumber',
      label: 'Account number',
      placeholderText: '0000-0000',
      errorMessage: 'That is no account number. It has eight digits or letters.',
      inputValidation: { regex: NUMBER.source, maskFormat: '[____]-[____]' },
    },
    {
      __typename: 'InputRow' as const,
      id: 'rolloverNameOnAccount',
      label: 'Name on the account',
      placeholderText: 'As on your statement',
    },
  ],
  primaryCta: {
    text: 'Continue',
    isEnabled: false,
    action: custom('CONTINUE_IRA_ROLLOVER', { rolloverAccountInfo: { rolloverType, providerId: provider.id } }),
  },
});

type RolloverRequest = { provider: Provider; account: Account; number: string; owner: string; rolloverType: string };

export const summaryPage = (
  { provider, account, number, owner, rolloverType }: RolloverRequest,
  requestId: string,
) => ({
  ...back,
  title: 'Is this right?',
  subtitle: 'We move all that lies in this account, directly and without taxes.',
  headerIcons: fromTo(provider.name),
  bodySection: [
    descriptions('From', [
      ['Provider', provider.name],
      ['Account number', shortNumber(number)],
      ['Name', owner],
    ]),
    descriptions('To', [['Velor account', account.label]]),
  ],
  primaryCta: {
    text: 'Start Transfer',
    action: custom('NAVIGATE_RETIREMENT_ROLLOVER_BASE_IRA', {
      rolloverAccountInfo: {
        rolloverType,
        providerId: provider.id,
        rolloverAccountNumber: number,
        rolloverNameOnAccount: owner,
        requestId,
      },
    }),
  },
});

export const knownPage = ({ id, accountId, provider }: Rollover) => ({
  ...back,
  title: 'This account is on its way already',
  subtitle: 'Each account can be moved once. Nothing new was started.',
  headerIcons: fromTo(provider),
  primaryCta: {
    text: 'See Your Transfer',
    action: goTo('RetirementRolloverReceipt', { userRolloverId: id, accountId }),
  },
});

const cancelTransfer = ({ controlNumber, provider }: Rollover) =>
  openDrawer('cancel_drawer', {
    drawerData: {
      drawerHeader: 'Cancel this transfer?',
      drawerSubheader: `Your money stays with ${provider}. You can start again at any time.`,
      drawerConfirmText: 'Yes, cancel it',
      drawerRejectText: 'Keep it',
      drawerAction: custom('CANCEL_ACATS_TRANSFER', { acatsControlNumber: controlNumber }),
    },
  });

const stepsOf = ({ steps, due, status, created, canceledAt }: Rollover) => {
  const done = steps.map((time, place) => ({
    title: rolloverSteps[place]!,
    details: longDate(time),
    isCompleted: true,
  }));
  if (status === 'Canceled') {
    return [...done, { title: 'Canceled', details: longDate(canceledAt ?? created), isCompleted: true }];
  }
  const later = rolloverSteps.slice(steps.length);
  return [
    ...done,
    ...later.map((title, place) => ({
      title,
      details: place === later.length - 1 ? `Expected ${longDate(due)}` : '',
      isCompleted: false,
    })),
  ];
};

const detailsOf = (world: World, { accountId, amount, provider, outside, way, controlNumber }: Rollover) =>
  descriptions('Details', [
    ['Amount', exactDollars(amount)],
    ['From', provider],
    ['Account', `${outsideNames[outside.type]} ${shortNumber(outside.number)}`],
    ['Name', outside.owner],
    ['To', world.accounts.find((account) => account.accountId === accountId)?.label ?? ''],
    ['Kind', way === 'direct' ? 'Direct rollover' : 'Indirect rollover'],
    ['Control number', controlNumber],
  ]);

/** Progress of a rollover: ends its pages, and is the receipt later. */
const progressOf = (world: World, rollover: Rollover) => {
  const { id, accountId, amount, provider, due, status } = rollover;
  const subtitles = {
    Pending: `Expected ${shortDate(due)}. You don’t need to do anything.`,
    Completed: `It arrived from ${provider} on ${longDate(due)}.`,
    Canceled: `Your money has stayed with ${provider}.`,
  };
  const titles = { Pending: 'is on its way', Completed: 'has arrived', Canceled: 'was canceled' };
  return {
    title: `Your ${dollars(amount)} rollover ${titles[status]}`,
    subtitle: subtitles[status],
    headerIcons: fromTo(provider),
    bodySection: [timeline(stepsOf(rollover)), detailsOf(world, rollover)],
    primaryCta: isInvestable(world, rollover)
      ? {
          text: 'Invest',
          action: startFunding('rollover-investing-flow', {
            accountId,
            userRolloverId: id,
            rolloverAmount: amount,
          }),
        }
      : undefined,
    secondaryCta: canCancelRollover(rollover)
      ? { text: 'Cancel Transfer', action: cancelTransfer(rollover) }
      : undefined,
  };
};

export const startedPage = (world: World, rollover: Rollover) => ({
  ...home,
  ...progressOf(world, rollover),
  primaryCta: { text: 'Back to Home', action: goTo('Home') },
});

export const receiptPage = (world: World, rollover: Rollover) => ({ ...back, ...progressOf(world, rollover) });

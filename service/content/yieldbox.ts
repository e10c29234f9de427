import type { Context } from '../context.ts';
import { custom, glyphIcon, goTo, image, pictureOf, plainColor, richText } from '../ui.ts';
import { canStartRecurringDeposit } from '../world/accounts.ts';
import { type CashFund, type ComparedFund, comparedFunds } from '../world/cashFunds.ts';
import { CASH_RATE } from '../world/catalogue.ts';
import { isIra } from '../world/contributions.ts';
import type { Account, Investor } from '../world/types.ts';
import { percent } from '../world/wording.ts';

// Records that depend on the account include it in their id, because the client's cache keeps one record per id.

export const moreInfo = (id: string, title: string, body: string, more: object = {}) => ({
  __typename: 'BasicMoreInfo' as const,
  id: `info:${id}`,
  showCloseIcon: true,
  title,
  body,
  ...more,
});

const header = (title: string, subtitle: string) => ({ title, subtitle });
const withIcon = (name: string, title: string, subtitle: string) => ({ icon: glyphIcon(name), title, subtitle });

export const fundPicture = ({ key }: CashFund) => pictureOf.badge(`fund-${key}`);
const fundLogo = (fund: CashFund) => image(fundPicture(fund), { width: 48, height: 48 });

const share = (fraction: number) => `${Math.round(fraction * 100)}%`;

const taxesOn = ({ freeOf }: CashFund) => {
  if (freeOf.length === 2) return 'None';
  return freeOf.length ? 'Federal' : 'Federal and state';
};

const fundInfo = (scope: string, fund: ComparedFund) => ({
  __typename: 'FundMoreInfo' as const,
  id: `fund:${scope}:${fund.key}`,
  titleImage: fundLogo(fund),
  title: fund.name,
  body: fund.summary,
  detailsList: [
    { label: 'Ticker', value: fund.ticker },
    { label: 'It pays', value: percent(CASH_RATE) },
    { label: 'Taxed by', value: taxesOn(fund) },
    { label: 'Minimum', value: 'None' },
  ],
  footer: 'Rates can change every day.',
});

const YIELD_TEXT =
  'What a fully taxed fund would have to pay to leave you as much. So funds can be compared that are taxed differently.';

const yieldInfo = (scope: string, { funds }: Pick<ReturnType<typeof comparedFunds>, 'funds'>) =>
  moreInfo(`yield:${scope}`, 'Your yield', YIELD_TEXT, {
    fundInfoList: funds.map((fund) => ({
      icon: fundLogo(fund),
      title: fund.name,
      detailsList: [
        { label: 'It pays', value: percent(CASH_RATE) },
        { label: 'Worth to you', value: percent(fund.yield) },
      ],
    })),
  });

/** Highest yield for an investor, and the yields of all funds. */
export const yieldOf = (scope: string, investor: Investor, account?: Account) => {
  const compared = comparedFunds(investor, account);
  return {
    id: `yield:${scope}`,
    yield: percent(compared.active.yield),
    // Income in an IRA isn't taxed now, so the yield equals the fund's rate.
    subtitle: account && isIra(account) ? 'Current Yield' : 'Taxable Equivalent',
    funds: compared.funds.map((fund) => ({
      id: `yield:${scope}:${fund.key}`,
      icon: fundLogo(fund),
      yield: percent(fund.yield),
    })),
    moreInfo: yieldInfo(scope, compared),
    shieldUi: { id: `yield:${scope}:shield`, enabled: true, marginBottomShield: 0 },
  };
};

/** `isOn` marks the fund with the highest yield as the one in use. */
export const fundsSection = (scope: string, investor: Investor, isOn: boolean, account?: Account) => {
  const { funds, active } = comparedFunds(investor, account);
  return {
    id: `funds:${scope}:${isOn}`,
    title: 'Where your cash goes',
    description: 'Yieldbox compares what each fund leaves you after taxes, and moves your cash to the best one.',
    funds: funds.map((fund) => ({
      active: isOn && fund === active,
      displayName: fund.name,
      ticker: fund.ticker,
      title: fund.name,
      subtitle: fund.ticker,
      yield: percent(fund.yield),
      minimum: 'No minimum',
      logoUri: fundLogo(fund),
      breakdown: [
        { label: 'It pays', value: percent(CASH_RATE) },
        { label: 'Taxed by', value: taxesOn(fund) },
      ],
      breakdownTotal: {
        label: 'Worth to you',
        value: percent(fund.yield),
        moreInfo: moreInfo(`worth:${scope}:${fund.key}`, 'What it is worth to you', YIELD_TEXT),
      },
      moreInfo: fundInfo(scope, fund),
    })),
    footer: 'Rates can change every day.',
  };
};

/** Explains the highest yield, which is a taxable equivalent. */
export const meaningOfYield = (investor: Investor) => {
  const { active } = comparedFunds(investor);
  return `The ${active.name} pays ${percent(CASH_RATE)}. A taxed fund would have to pay ${percent(active.yield)} to leave you as much.`;
};

/** Page that advertises Yieldbox, for one account or for all. */
export const promo = (investor: Investor, account?: Account) => {
  const scope = `promo:${account?.accountId ?? 'all'}`;
  const funds = fundsSection(scope, investor, investor.yieldboxEnabled, account);
  const isTaxed = !account || !isIra(account);
  return {
    header: withIcon('coins', 'Yieldbox', 'The best rate for your cash, found for you'),
    highestYield: yieldOf(scope, investor, account),
    features: {
      header: withIcon('sparkle', 'It works by itself', 'Just switch it on'),
      features: ['Interest every day', 'Take money out whenever you like', 'No lock-in, no fee'],
    },
    taxes: {
      header: withIcon('receipt', 'Made for your taxes', 'What counts is what you keep after them'),
      image: image(pictureOf.photo('coins')),
      disclaimer: 'We do not give tax advice.',
    },
    protection: {
      eyebrow: { text: 'Protection', icon: glyphIcon('shield-check') },
      header: withIcon('identification-card', 'Held in your name', 'Your cash stays yours'),
      widgets: [
        [
          'insured',
          'Insured up to',
          '$2 million',
          'Cash Reserve is held at eight banks, each of which insures $250,000.',
        ],
        [
          'ready',
          'Ready for you',
          'In 3-5 days',
          'You can take money out on any day. It reaches your bank within five days.',
        ],
        ['fees', 'Fees', '$0', 'Yieldbox costs nothing. The funds keep their own small fee before they pay.'],
        ['moved', 'Moved for you', 'Every day', 'Each morning all funds are compared again.'],
      ].map(([id, label, value, body]) => ({
        id: `widget:promo:${id}`,
        dataWidgetId: id,
        label,
        value,
        moreInfo: moreInfo(`promo:${id}`, label!, body!),
      })),
      disclaimer: 'Protection does not cover losses from market movements.',
    },
    // These cards don't show the actual rates, unlike those on the Yieldbox page.
    fundsSection: isTaxed ? { ...funds, footer: `${meaningOfYield(investor)} ${funds.footer}` } : funds,
  };
};

export const optInIntro = (investor: Investor) => {
  const { funds, active } = comparedFunds(investor);
  return {
    header: header('Turn Yieldbox on', 'It takes a minute.'),
    yield: { id: 'opt-in-yield', yield: percent(active.yield), icons: funds.map(fundLogo) },
    howItWorks: {
      header: header('How it works', ''),
      steps: [
        { icon: glyphIcon('user'), text: 'Tell us what affects your taxes' },
        { icon: glyphIcon('magnifying-glass'), text: 'We find the fund that leaves you the most' },
        { icon: glyphIcon('coins'), text: 'Your cash earns every day' },
      ],
    },
    disclaimer: `${meaningOfYield(investor)} In an IRA nothing is taxed now. Rates can change.`,
  };
};

const agreements = `### 1. What Yieldbox does

You allow us to keep the cash of all your accounts in the fund that leaves you the most after taxes, as far as we can tell from what you have told us.

### 2. When your cash moves

We compare the funds on every trading day. When another one becomes better, your cash moves there at the next close. It earns on every day of the move.

### 3. What it costs

We charge nothing for it. Each fund keeps its own expenses before it pays; they are part of the rates that we show.

### 4. Your taxes

What we show is an estimate. It rests on the income, the filing status and the address that you gave, and we don't check them. Tell us when they change. We do not give tax advice.

### 5. Risk

Cash Reserve is insured by its banks. The other funds hold short notes: they are not insured, and could lose value.

### 6. Taking money out

You can take out any amount on any day. It reaches your bank within five days.

### 7. Ending it

You can switch Yieldbox off in your settings whenever you like. Your cash then returns to Cash Reserve.

Full text: [terms of Yieldbox](https://velor.example/legal/yieldbox).`;

export const optInAgreements = {
  header: header('One last look', 'Please read this before you switch it on.'),
  agreements,
  rebalanceDisclaimer: {
    title: 'We may move your cash',
    body: 'When another fund leaves you more, your cash moves there.',
    moreInfo: moreInfo('rebalance', 'Moving your cash', 'You never lose interest on the way.'),
  },
};

export const optInConfirmation = {
  header: header('Yieldbox is on', 'Your cash earns in the best fund from today.'),
  icons: [glyphIcon('coins'), glyphIcon('sparkle')],
  color: plainColor('#A6F3DF'),
  timing: 'Interest is paid once a month, for every day',
};

export const taxExplainer = (investor: Investor, account?: Account) => {
  const scope = `taxes:${account?.accountId ?? 'all'}`;
  const { active, taxes } = comparedFunds(investor, account);
  return {
    taxStep: {
      header: header('Your taxes', 'This is what we assume'),
      breakdown: [
        { label: 'Federal', value: share(taxes.federal) },
        { label: 'State', value: share(taxes.state) },
        { label: 'Total', value: share(taxes.federal + taxes.state) },
      ],
      breakdownTotal: { label: 'Total', value: share(taxes.federal + taxes.state) },
      disclaimer: 'An estimate from the income that you told us.',
    },
    yieldStep: {
      header: header('The best yield', 'We compare what each fund leaves you'),
      yield: yieldOf(scope, investor, account),
      disclaimer: 'Rates can change.',
      disclaimerDrawer: {
        ctaLabel: 'More info',
        closeLabel: 'Close',
        title: 'About these yields',
        disclaimer: richText(YIELD_TEXT, 'They rest on what each fund paid in the last seven days.'),
      },
    },
    fundStep: {
      header: header('Your fund', 'The one that leaves you the most'),
      fundImage: fundLogo(active),
      fundTitle: active.name,
      fundSubtitle: active.ticker,
      breakdown: [
        { label: 'It pays', value: percent(CASH_RATE) },
        { label: 'Taxed by', value: taxesOn(active) },
      ],
      breakdownTotal: { label: 'Worth to you', value: percent(active.yield) },
      breakdownTotalMoreInfo: moreInfo(`total:${scope}`, 'What it is worth to you', YIELD_TEXT),
      disclaimer: 'Past rates do not promise future ones.',
    },
    iraDisclaimer: account && isIra(account) ? 'In an IRA you pay no taxes on interest now.' : null,
  };
};

export const settingsScreen = {
  header: header('Yieldbox', 'Your cash earns the best rate that we find, in all of your accounts.'),
  optOutConfirmation: moreInfo(
    'opt-out',
    'Switch Yieldbox off?',
    'Your cash returns to **Cash Reserve**. It stays in your accounts and goes on earning there.',
  ),
};

export const promoAction = (accountId?: string) => goTo('YieldboxPromo', { accountId });

const INVITATION = 'yieldbox-recurring-banner';

const banners = [
  {
    promptId: INVITATION,
    title: 'Let it fill by itself',
    subtitle: 'A weekly deposit keeps your cash growing.',
    primaryText: 'Set Up',
    icon: glyphIcon('repeat'),
    uiAction: custom('NAVIGATE_RECURRING_DEPOSIT'),
  },
  {
    promptId: 'yieldbox-bank-banner',
    title: 'Bring your savings together',
    subtitle: 'Cash at a bank may earn less than here.',
    primaryText: 'Deposit',
    icon: glyphIcon('bank'),
    uiAction: custom('NAVIGATE_DEPOSIT'),
  },
];

/** Banners that weren't seen yet. */
export const bannersFor = ({ investor, world }: Context, scope: string) => {
  const isInvited = !investor || canStartRecurringDeposit(investor, world);
  return banners
    .filter(({ promptId }) => !investor?.seen.includes(promptId) && (isInvited || promptId !== INVITATION))
    .map((banner) => ({ id: `banner:${scope}:${banner.promptId}`, dismissText: 'Not Now', ...banner }));
};

/*
 * Turns the results of `fees` into the content of screens and drawers: the explainer with its
 * schedule and questions, the advisory fee by strategy, the summary of all fees, and the costs of
 * a single strategy. Rates, waivers and yearly amounts arrive calculated; the code here chooses
 * wording, sections and links. Most pages take a planned investment, and an empty plan switches
 * them to general wording or to what the account holds. The tier texts are made once on loading
 * and shared, so that the pages quote the same thresholds.
 */
import { color, custom, doNothing, glyphIcon, goTo, openDrawer, openLink, openModal } from '../ui.ts';
import { ownerOf } from '../world/accounts.ts';
import { assetTypeOf, findStrategy, strategies } from '../world/catalogue.ts';
import type { Expenses } from '../world/expenses.ts';
import { fees, feeTiers, type StrategyFee } from '../world/fees.ts';
import { cents } from '../world/portfolio.ts';
import type { Account, Part, Strategy, World } from '../world/types.ts';
import { dollars, exactDollars, longDate, percent, placeName } from '../world/wording.ts';

/**
 * A plan needs only the strategy and the amount of each part, so rows from `fees` can be cut down
 * to the same form.
 */
type Planned = Pick<Part, 'strategy' | 'amount'>;
type Fees = ReturnType<typeof fees>;

/**
 * Only this one label needs a noun after it to read well within a sentence. Other labels stay as
 * they are.
 */
export const nameOf = ({ label }: Account) => (label === 'Individual' ? 'Individual account' : label);

/**
 * The text must not be empty, since its first character is used without a check.
 */
export const capitalised = (text: string) => `${text[0]!.toUpperCase()}${text.slice(1)}`;

/**
 * The lowest tier, which starts at 0, is named by where the next one begins, and the others by
 * their own start. With tiers from 0 and from 1,000 the texts say up to 1,000 and from 1,000. The
 * search takes the first higher tier, so `feeTiers` has to be in ascending order.
 */
const thresholdOf = (from: number) => {
  const next = feeTiers.find((tier) => tier.from > from);
  return from || !next ? `from ${dollars(from)}` : `up to ${dollars(next.from)}`;
};

export const tierTexts = feeTiers.map(({ from, rate }) => ({ from, fee: percent(rate), threshold: thresholdOf(from) }));

/**
 * All tiers in one phrase, for use in the middle of a sentence. That is why the thresholds begin
 * with a small letter, and why `platformFees` capitalises them for its table.
 */
const inWords = tierTexts.map(({ fee, threshold }) => `${fee} ${threshold}`).join(', ');

const text = (value: string) => ({ type: 'text', text: value });
const link = (value: string, action: object) => ({ type: 'link', text: value, action });

/**
 * Each entry has either a text or a checklist. `platformFees` hands them on in this form, while
 * the page of questions has `answerOf` turn both into plain texts.
 */
const questionsAbout = [
  {
    question: 'What is the advisory fee?',
    answerText: 'What you pay Velor for managing your strategies: a share of what is invested, each year.',
  },
  {
    question: 'What does it include?',
    answerChecklist: [
      { checked: true, text: 'Changes to your strategies, whenever they are needed' },
      { checked: true, text: 'Deposits and withdrawals, as many as you like' },
      { checked: true, text: 'People who answer your questions' },
      { checked: false, text: 'What the strategies themselves cost' },
    ],
  },
  {
    question: 'When do I pay it?',
    answerText:
      'At the beginning of each quarter, a quarter of it. It is taken from your cash, so that nothing has to be sold.',
  },
];

// Pages about fees: before a deposit, and the fee schedule.

const sumOf = (parts: { amount: number }[]) => cents(parts.reduce((sum, { amount }) => sum + amount, 0));

/** The fee may apply to only a part of the planned investment. */
const feePaymentText = (amount: number, { rate, rows, yearly, yearlyInFull, quarterly, waivedUntil }: Fees) => {
  // The order of these checks matters. A waiver outranks everything, even a missing amount, and
  // the general sentence for no amount has to come before the one that says a given amount is
  // free.
  if (waivedUntil) return `We charge you nothing until ${longDate(waivedUntil)}.`;
  if (!amount) return 'Of what is invested. We take a quarter of it every three months from your cash.';
  // Parts with a rate of 0 don't count as paying. If 400 of a planned 1,000 are free, `paying` is
  // 600, and the text speaks of 600 out of 1,000 and adds that the rest is free. If nothing is
  // left, the sentence about no fee is used instead.
  const paying = sumOf(rows.filter((row) => row.rate > 0));
  const all = `the ${dollars(amount)} you are about to invest`;
  if (!paying) return `There is no fee on ${all}.`;
  const reduced = yearly < yearlyInFull ? ' less what is waived for now' : '';
  const [basis, rest] = paying < amount ? [`${dollars(paying)} of ${all}`, ' The rest is free.'] : [all, ''];
  return `For ${basis}, at ${percent(rate)}${reduced}.${rest} We take a quarter of the fee, ${exactDollars(quarterly)}, every three months from your cash.`;
};

const feePage = (world: World, account: Account | undefined, planned: Planned[]) => {
  // The account may be undefined here. The title then speaks of the yearly fee in general, and the
  // link to the announcement is left out.
  const found = fees(world, account, planned);
  const { tier, rate, yearly, yearlyInFull } = found;
  // With nothing planned this is 0, and the callout shows the rate instead of a yearly sum.
  const amount = sumOf(planned);
  const isReduced = yearly < yearlyInFull;
  // Fees are announced as new only to investors who have paid fees before.
  const knowsFees = account && ownerOf(world, account.accountId)?.firstInvestedAt;
  // Tiers below the present one are dropped from the list. With tiers from 0, 1,000 and 5,000 and
  // an account in the second, only the last two are shown.
  return {
    title: account ? `Your ${nameOf(account)}’s yearly fee` : 'The yearly fee',
    body: {
      feeTiers: tierTexts.filter(({ from }) => from >= tier.from).map(({ fee, threshold }) => ({ fee, threshold })),
      benefits: ['Managed every day', 'No fee for a deposit or a withdrawal', 'No fee on cash'].map(text),
      callout: {
        title: amount ? `${exactDollars(yearly)} a year` : `${percent(rate)} a year`,
        badge: isReduced ? 'Reduced' : null,
        body: [
          text(feePaymentText(amount, found)),
          ...(knowsFees ? [link('See what is new about our fees', openModal('PricingAnnouncement'))] : []),
        ],
        backgroundImage: null,
      },
      info: {
        title: 'How the fee is found',
        body: [
          text(
            'It depends on the net deposits of this account: what you paid in, less what you took out. As they grow, the lower fee holds for all of it from the next day on.',
          ),
          text('The strategies have expenses of their own. You can find them under “All fees”.'),
        ],
      },
    },
    primaryAction: { label: 'Continue', action: custom('CONTINUE_FLOW') },
    secondaryAction: {
      label: 'All fees',
      action: openDrawer('feeExplainer/feesSchedule', {
        title: 'Fees of your strategies',
        strategyKeys: planned.map(({ strategy }) => strategy),
        hideSecondaryAction: true,
      }),
    },
  };
};

/** Whether the advisory fee applies to a strategy in full, in part or not at all. The rate depends on the account. */
const advisoryCell = ({ fullRate, rate }: StrategyFee) => {
  // The rate of 0 has to be handled first, because it is also below a full rate and would
  // otherwise be labelled as half. The ids returned here must exist among the `feesDisclaimers` of
  // `schedulePage`, which explain them.
  if (!rate) return { fee: 0, disclaimerId: null };
  return rate < fullRate
    ? { fee: rate, feeLabel: 'Half', disclaimerId: 'half' }
    : { fee: rate, feeLabel: 'Full', disclaimerId: 'advisory' };
};

const schedulePage = (world: World, account: Account | undefined) => {
  // No plan is passed on: the page goes through the whole catalogue, not just the chosen
  // strategies, and asks `feeOf` for each.
  const { feeOf } = fees(world, account);
  return {
    title: 'Fees by strategy',
    subtitle: 'What each strategy costs in a year.',
    body: {
      strategiesFees: strategies.map(({ key, name, organisationName }) => {
        const fee = feeOf(key);
        // Only a reimbursement above 0.001 gets the footnote about expenses paid back. The fee
        // shown is the total in both cases.
        const isLimited = fee.expenses.reimbursement > 0.001;
        return {
          strategyKey: key,
          displayName: name,
          organizationDisplayName: organisationName,
          fees: {
            advisory: advisoryCell(fee),
            expenses: { fee: fee.expenses.total, disclaimerId: isLimited ? 'reimbursed' : null },
          },
        };
      }),
      feesLabels: [
        { key: 'advisory', label: 'Advisory fee' },
        { key: 'expenses', label: 'Expenses' },
      ],
      feesDisclaimers: [
        {
          disclaimerId: 'advisory',
          symbol: '1',
          disclaimer: `The whole advisory fee of your account. It depends on the account’s net deposits: ${inWords}.`,
        },
        { disclaimerId: 'half', symbol: '2', disclaimer: 'Half of the advisory fee is waived for now.' },
        {
          disclaimerId: 'reimbursed',
          symbol: '3',
          disclaimer: [
            text('Part of the expenses is paid back by the manager. That is taken off already.'),
            link('Read the prospectus', openLink('https://velor.example/prospectus')),
          ],
        },
        { disclaimerId: 'general', disclaimer: 'Expenses are those of the past year, and can change.' },
      ],
    },
    primaryAction: { label: 'Got It', action: doNothing },
    secondaryAction: { label: 'Questions about fees', action: goTo('FundingV3/FeeExplainer/FAQ') },
  };
};

/**
 * A text wins over a checklist. Items that aren't checked are put in small letters as a whole to
 * follow the prefix, as in "Not included: what the strategies themselves cost". A proper name in
 * such an item would lose its capitals too.
 */
const answerOf = ({ answerText, answerChecklist }: (typeof questionsAbout)[number]) =>
  answerText
    ? [text(answerText)]
    : (answerChecklist ?? []).map(({ checked, text: item }) =>
        text(checked ? item : `Not included: ${item.toLowerCase()}`),
      );

const questionsPage = () => ({
  title: 'Questions about fees',
  subtitle: null,
  body: {
    intro: [text('You pay for advice and for what your strategies cost. Nothing else, and nothing hidden.')],
    questions: [
      ...questionsAbout.map((question, place) => ({
        question: question.question,
        answer: answerOf(question),
        initiallyExpanded: place === 0,
      })),
      {
        question: 'How much is it?',
        answer: [
          text(`It depends on the net deposits of each account: ${inWords}.`),
          {
            type: 'markdownText',
            text: 'What the strategies cost beside it stands in the [list of all strategies](uiaction://schedule).',
            actions: { schedule: openDrawer('feeExplainer/feesSchedule', { hideSecondaryAction: true }) },
          },
        ],
      },
      {
        question: 'Why do you keep cash for it?',
        answer: [text('So that your strategies don’t have to be sold for a fee. The cash earns interest meanwhile.')],
      },
    ],
    disclaimer: [text('Fees can change. We tell you at least thirty days before.')],
  },
});

/**
 * Builds all three screens at once, whichever is shown first. The plan shapes only the first; the
 * schedule depends on the account alone, and the questions on neither. `as const` keeps the ids as
 * literal types instead of plain strings.
 */
export const explainerScreens = (world: World, account: Account | undefined, planned: Planned[]) => [
  { screenId: 'FeeExplainerVelorFees' as const, content: feePage(world, account, planned) },
  { screenId: 'FeeExplainerFeeSchedule' as const, content: schedulePage(world, account) },
  { screenId: 'FeeExplainerFAQ' as const, content: questionsPage() },
];

// Advisory fee by strategy.

const shareText = (share: number) => `${(share * 100).toFixed(1)}%`;

/**
 * A rate of 0 is put as a word instead of a percentage, both for single strategies and for the
 * account's rate in `feesSchedule`.
 */
const rateText = (rate: number) => (rate ? percent(rate) : 'Free');

/** The rate, and the full one if part of it is waived. */
const ratesOf = ({ rate, fullRate }: StrategyFee) => ({
  value: rateText(rate),
  originalValue: rate < fullRate ? percent(fullRate) : null,
});

export const platformFees = (world: World, account: Account, planned: Planned[]) => {
  // The title below quotes the rate of the tier, while each row shows its own, which may be lower
  // because of a waiver.
  const { tier, rows, yearly } = fees(world, account, planned);
  return {
    title: 'Advisory Fee',
    subtitle: `What you pay Velor for managing your ${nameOf(account)}, as a percentage of what is invested.`,
    strategyPlatformFees: {
      feeTitle: 'Yearly Fee',
      strategies: rows.map((row) => {
        // A row that is waived completely shows "Free" beside its full rate and gets no callout.
        // The callout about half is kept for rates above 0 but below the full one.
        const { value, originalValue } = ratesOf(row);
        return {
          strategyName: placeName(world, account.accountId, row.strategy),
          portfolioWeight: shareText(row.share),
          calloutText: row.rate > 0 && row.rate < row.fullRate ? 'Half of it is waived for now' : null,
          platformFee: value,
          originalValue,
        };
      }),
    },
    platformFeesInfo: {
      eyebrow: account.label,
      title: `Your fee is ${percent(tier.rate)} a year`,
      subtitle: 'The more you have paid in, the lower it gets. What counts are the net deposits of each account.',
      feeTiers: tierTexts.map(({ fee, threshold }) => ({
        netDeposits: capitalised(threshold),
        fee,
      })),
      faqs: questionsAbout,
    },
    footer: { caption: 'Your advisory fee a year', title: exactDollars(yearly) },
  };
};

// All fees of an account or of a planned investment.

const expenseRows = ({ lines, gross, reimbursement, total }: Expenses) => ({
  totalLabel: 'Strategy Expenses',
  totalValue: percent(total),
  breakdown: lines.map(({ label, rate, disclaimer }) => ({ label, value: percent(rate), disclaimer })),
  grossTotal: reimbursement ? { label: 'Total', value: percent(gross) } : null,
  reimbursement: reimbursement ? { label: 'Paid back to you', value: percent(-reimbursement) } : null,
});

/**
 * Used on the cards only; `expensesDrawer` builds its own link to the same page.
 */
const disclosures = { label: 'Read the disclosures', action: openLink('https://velor.example/disclosures/fees') };

/**
 * Common base of two drawers: each card adds the disclosures to it, and the summary adds a label
 * for learning more. A change here shows in both.
 */
const aboutExpenses = {
  title: 'Strategy Expenses',
  disclaimer:
    'What it costs to run the strategies: research, trading and keeping the securities safe. **Nobody sends you a bill for it:** it lowers what a strategy earns.',
  closeButtonLabel: 'Close',
};

/**
 * Goes only with the card of the crypto strategy. The others have no row for trades at all.
 */
const aboutTrades = {
  title: 'Fee for Each Trade',
  disclaimer: 'Others take a fee whenever digital assets are bought or sold. Here there is none.',
  closeButtonLabel: 'Close',
};

/**
 * The row's strategy must be in the catalogue, as the result of the search is used without a
 * check. `feesSchedule` leaves out the row for cash before it calls this.
 */
const card = (world: World, account: Account, row: StrategyFee, planned: Planned[]) => {
  const strategy = findStrategy(row.strategy)!;
  // The link carries all parts, not just the one on this card, because the page it opens lists
  // every strategy with its share of the whole.
  const parameters = {
    accountId: account.accountId,
    destinations: planned.map(({ strategy: strategyKey, amount }) => ({ strategyKey, amount })),
  };
  // `ratesOf` adds `value` and `originalValue` to the advisory fee, so the full rate appears only
  // where something is waived. The flag `platformFeeWaived` follows from the same comparison and
  // is also set when just a part is waived.
  return {
    strategyName: strategy.name,
    organizationName: strategy.organisationName,
    portfolioWeight: shareText(row.share),
    strategyIcon: {
      backgroundColor: color({
        light: assetTypeOf(strategy).iconBackground,
        dark: assetTypeOf(strategy).iconBackground,
      }),
      icon: glyphIcon(strategy.icon),
    },
    platformFee: {
      title: 'Advisory Fee',
      ...ratesOf(row),
      infoAction: goTo('FundingV3/FeeExplainer/PlatformFeesSummary', parameters),
    },
    platformFeeWaived: row.rate < row.fullRate,
    transactionFees:
      strategy.key === 'coinvault' ? [{ title: 'Fee for Each Trade', value: 'Free', infoDrawer: aboutTrades }] : null,
    strategyExpenses: expenseRows(row.expenses),
    strategyExpensesDisclaimer: {
      ...aboutExpenses,
      additionalInfo: 'As a yearly percentage of what is invested. They are those of the past year, and can change.',
      secondaryCta: disclosures,
    },
    netPerformance: { label: 'Past Year, Less Fees', value: percent(row.netReturn) },
    netPerformanceDisclaimer: {
      title: 'Past Year, Less Fees',
      disclaimer: `What ${strategy.name} has returned over the past year, less the advisory fee and its expenses.`,
      additionalInfo: 'Past performance does not guarantee future results.',
      closeButtonLabel: 'Close',
    },
  };
};

/**
 * Opened from both forms of the summary, for a plan and for an account as it stands, so the
 * wording has to fit either.
 */
const aboutAdvisoryFee = {
  title: 'Advisory Fee',
  disclaimer: `What you pay Velor for managing your strategies. It depends on the account’s net deposits: ${inWords}. There is none on cash.`,
  disclaimerCtaLabel: 'Learn More',
  closeButtonLabel: 'Close',
};

export const feesSchedule = (world: World, account: Account, planned: Planned[]) => {
  // An empty plan is allowed: the rows and sums then describe the account at its present value.
  const { rate, rows, yearly, yearlyInFull, expenses } = fees(world, account, planned);
  const isPlanned = planned.length > 0;
  // Taken from the rows, not from `planned`, so that the links have amounts to carry even when
  // nothing is planned.
  const parts = rows.map(({ strategy, amount }) => ({ strategy, amount }));
  // Within this function the name hides the exported `expensesDrawer`, which builds something
  // else.
  const expensesDrawer = { ...aboutExpenses, disclaimerCtaLabel: 'Learn More' };
  // Exactly one of `platformFeeSection` and `feeSummarySection` is filled. A plan gets the yearly
  // sum for this investment, and an account without one gets rows for rate, amount and expenses.
  // If there are no rows, the advisory fee has no page to lead to and its `infoAction` is null.
  return {
    title: 'Fee Summary',
    info: isPlanned
      ? `What this investment into your ${nameOf(account)} costs.`
      : `What your ${nameOf(account)} costs at its present value.`,
    appBarCta: { label: 'Questions', action: goTo('FundingV3/FeeExplainer/FAQ') },
    platformFeeSection: isPlanned
      ? {
          title: 'Advisory Fee',
          subtitle: 'For this investment',
          value: `${exactDollars(yearly)} a year`,
          valueInfo: yearly < yearlyInFull ? `${exactDollars(yearlyInFull)} without what is waived` : null,
          disclaimer: aboutAdvisoryFee,
        }
      : null,
    feeSummarySection: isPlanned
      ? null
      : {
          title: 'Each Year',
          rows: [
            {
              title: 'Advisory Fee',
              value: rateText(rate),
              infoDrawer: aboutAdvisoryFee,
              infoAction: parts.length
                ? goTo('FundingV3/FeeExplainer/PlatformFeesSummary', {
                    accountId: account.accountId,
                    destinations: parts.map(({ strategy: strategyKey, amount }) => ({ strategyKey, amount })),
                  })
                : null,
            },
            {
              title: 'Amount',
              value: exactDollars(yearly),
              originalValue: yearly < yearlyInFull ? exactDollars(yearlyInFull) : null,
              infoDrawer: {
                title: 'Amount',
                disclaimer:
                  'The advisory fee of a year, if your strategies kept their present value. A quarter of it is taken from your cash **every three months**.',
                closeButtonLabel: 'Close',
              },
            },
            { title: 'Strategy Expenses', value: percent(expenses), infoDrawer: expensesDrawer },
          ],
        },
    strategiesExpensesSection: {
      title: 'Your Strategies',
      subtitle: rows.length
        ? 'Each has expenses of its own, as a percentage of what is invested.'
        : 'You hold none yet.',
      disclaimer: expensesDrawer,
      strategies: rows.filter(({ strategy }) => strategy !== 'cash').map((row) => card(world, account, row, parts)),
    },
  };
};

/** Costs of one strategy, for a drawer on its page. */
export const expensesDrawer = (world: World, strategy: Strategy, account?: Account) => {
  // No plan is passed, and the account may be missing. `feeOf` is asked for the strategy directly,
  // so it needn't be among the account's rows.
  const { expenses, rate, netReturn } = fees(world, account).feeOf(strategy.key);
  // `expenseRows` gives the total before repayment and the repayment itself only if there is one,
  // the latter as a negative percentage. Otherwise both are null and just the lines and the total
  // remain. The last of the propositions depends on whether the strategy is liquid.
  return {
    title: `What ${strategy.name} costs`,
    text: 'The expenses are taken from what the strategy earns.',
    strategyExpenses: { ...expenseRows(expenses), valueLabel: 'a year' },
    netPerformance: {
      label: 'Past Year, Less Fees',
      value: percent(netReturn),
      valueLabel: null,
      info: {
        mainText: `What is left of the past year’s return after the expenses and an advisory fee of ${percent(rate)}.`,
        disclaimer: 'Past performance does not guarantee future results.',
      },
    },
    subtitle: 'What you get for it',
    valuePropositions: [
      { label: strategy.subtitle },
      { label: 'Reviewed every week' },
      { label: strategy.liquid ? 'Money back on any trading day' : 'Money back four times a year' },
    ],
    ctaLabel: 'Got It',
    disclosureLink: { text: 'Disclosures', uiAction: openLink('https://velor.example/disclosures/fees') },
  };
};

import type { StrategyScreenSectionGroupId } from '../../src/graphql/generated/schema.ts';
import type { Context } from '../context.ts';
import type { MotifName } from '../pictures/photo.ts';
import { color, custom, glyphIcon, gradient, image, logo, openText, pictureOf } from '../ui.ts';
import { assetTypeOf } from '../world/catalogue.ts';
import { sectorsOf } from '../world/holdings.ts';
import { relevantMinimum } from '../world/orders.ts';
import { accountTotal, holdingsOf, performanceOf, type PeriodKey, valueOf } from '../world/portfolio.ts';
import { asOfText, offeredReportKeys, strategyReturn } from '../world/reports.ts';
import type { Account, Strategy } from '../world/types.ts';
import { dollars, percent } from '../world/wording.ts';
import { holdingInfo, countHoldings } from './holdingRows.ts';
import { peopleWithLongTexts } from './people.ts';
import { sectorTexts } from './sectors.ts';
import { holdingsTooltip } from './strategyDrawers.ts';
import {
  pendingBalance,
  benchmarks,
  cashReserve,
  description,
  guidance,
  highlight,
  income,
  learn,
  links,
  miniCard,
  missingHoldings,
  pitch,
  promo,
  quarterEnd,
  questions,
  recentContent,
  recommendation,
  suitabilityWarning,
  team,
  textBlock,
  toTab,
  trades,
} from './strategySections.ts';
import { withdrawalTutorials } from './withdrawals.ts';

const disclosures = (strategy: Strategy) => ({
  text: 'View Disclosures',
  uiAction: openText(
    'Past performance does not guarantee future results.',
    `${strategy.name} can lose value. Returns are shown before taxes.`,
  ),
});

const sectorColours = ['#5E8BFF', '#4FE8C1', '#FF8B71', '#F99703', '#9A4AFF', '#28D4FA'];

const industries = (context: Context, { key }: Strategy, account?: Account) => {
  const sectors = sectorsOf(context.world, key);
  const isFull = !plain.includes(key);
  return {
    __typename: 'UiStrategySectionHoldingsMetadata' as const,
    sectionId: 'industries',
    title: 'What it holds',
    pieChartText: 'Holdings',
    subtitle: isFull ? 'By industry' : undefined,
    holdingCount: countHoldings(context, key, account?.accountId),
    holdingDimensions: [
      {
        dimensionKey: 'industry',
        dimensionDisplayName: 'Industry',
        categoryCount: sectors.length,
        categories: sectors.map(([label, weight], place) => ({
          __typename: 'HoldingDimensionIndustryCategory' as const,
          dimensionKey: 'industry',
          category: label.toLowerCase(),
          label,
          weight,
          color: sectorColours[place % sectorColours.length],
          description: isFull ? sectorTexts[label] : undefined,
          opacity: 1,
        })),
        subtitleRow: isFull
          ? { text: 'Industries', infoText: 'Each company counts to the industry in which it **earns the most**.' }
          : undefined,
      },
    ],
  };
};

const industriesSummary = (context: Context, strategy: Strategy, account?: Account) => ({
  ...industries(context, strategy, account),
  __typename: 'UiStrategySectionHoldingsMetadataSummary' as const,
  sectionId: 'industries-summary',
  seeMoreCta: plain.includes(strategy.key) ? undefined : { text: 'See all', uiAction: toTab('HOLDINGS', 'industries') },
});

const performanceSections = (context: Context, strategy: Strategy, account?: Account) => {
  const { colour, iconBackground } = assetTypeOf(strategy);
  const chartColor = color({ light: colour, dark: iconBackground });
  const { world } = context;
  const value = account ? valueOf(world, account.accountId, strategy.key) : 0;
  const own = {
    __typename: 'UiStrategySectionPerformance' as const,
    sectionId: 'performance',
    title: 'Your balance',
    showInfo: true,
    chartColor,
    domain: 'positionValue',
    footerLink: disclosures(strategy),
    periodsToShow: offeredReportKeys,
    meta: {
      asOfDateString: asOfText(world),
      accountValue: account ? accountTotal(world, account.accountId) : 0,
      tooltipAction: openText('What your investment was worth at each close, deposits and withdrawals included.'),
      netTransfers: account
        ? holdingsOf(world, [account.accountId], [strategy.key])
            .flatMap(({ entries }) => entries)
            .reduce((sum, entry) => sum + entry.dollars, 0)
        : 0,
      netTransfersDescription: 'What you paid in, less what you took out.',
    },
  };
  const general = {
    __typename: 'UiStrategySectionTwrPerformance' as const,
    sectionId: 'returns',
    title: 'Performance of the strategy',
    subtitle: 'For everyone who holds it',
    chartColor,
    showPercent: true,
    footerLink: disclosures(strategy),
  };
  return value > 0 ? [own, general] : [general];
};

const keyPoints = (strategy: Strategy, minimum: number, holdings: number) => ({
  __typename: 'UiStrategySectionKeyPoints' as const,
  sectionId: 'key-points',
  header: `About ${strategy.name}`,
  strategyAbout: strategy.summary,
  keyPoints: [
    { attribute: 'Minimum', value: dollars(minimum) },
    { attribute: 'Invests in', value: assetTypeOf(strategy).name },
    { attribute: 'Holdings', value: String(holdings) },
    { attribute: 'Managed by', value: strategy.organisationName },
  ],
});

const aboutHoldings = openText('What the strategy holds, weighted by its value at the last close.');

const holdingsSummary = (strategy: Strategy) => ({
  __typename: 'UiStrategySectionHoldingsSummary' as const,
  sectionId: 'holdings-summary',
  title: 'Top holdings',
  ...(!plain.includes(strategy.key) && {
    numHoldingsToShow: 3,
    tooltipAction: holdingsTooltip(strategy),
    seeMoreCta: { text: 'See all', uiAction: toTab('HOLDINGS', 'holdings') },
  }),
});

const allHoldings = ({ key }: Strategy) => ({
  __typename: 'UiStrategySectionHoldingsList' as const,
  sectionId: 'holdings',
  title: 'All holdings',
  ...(key === 'velor-passive' && {
    tooltipAction: aboutHoldings,
    subList: {
      title: 'Inside the fund',
      subtitle: 'Its largest holdings',
      cta: { text: 'Why a fund', uiAction: openText('One fund holds thousands of companies at a low cost.') },
    },
  }),
});

const aboutManager = ({ organisationName }: Strategy, isFull: boolean) => ({
  __typename: 'UiStrategySectionAboutManager' as const,
  sectionId: 'manager',
  title: organisationName,
  logo: isFull ? logo(organisationName) : undefined,
  body: 'The people who pick and watch the holdings.',
  valuePropositions: [
    { icon: glyphIcon('eye'), text: 'Every holding is reviewed every week' },
    { icon: glyphIcon('scales'), text: 'No holding may grow too large' },
  ],
});

const withdrawals = ({ world }: Context, { liquid }: Strategy) => ({
  __typename: 'UiStrategySectionWithdrawals' as const,
  sectionId: 'withdrawals',
  title: 'Withdrawals',
  copy: liquid ? 'Money can be taken out **every trading day**.' : 'Money can be taken out **four times a year**.',
  nextWithdrawalDate: liquid ? undefined : quarterEnd(world),
});

const periods: [label: string, period: PeriodKey][] = [
  ['Past month', 'm1'],
  ['3 months', 'm3'],
  ['Year to date', 'YTD'],
  ['Past year', 'y1'],
  ['All time', 'all'],
];

/** Investors see their own returns, as on the home page. These differ if they invested during the period. */
const returns = ({ world }: Context, { key }: Strategy, account?: Account) => {
  const own = account && holdingsOf(world, [account.accountId], [key]);
  const changeIn = (period: PeriodKey) =>
    own ? performanceOf(world, own, period).percent : strategyReturn(world, key, period);
  return {
    __typename: 'UiStrategySectionPerformanceStats' as const,
    sectionId: 'stats',
    title: own ? 'Your returns' : 'Returns',
    stats: periods.map(([label, period]) => ({ label, value: percent(changeIn(period)) })),
  };
};

const isPending = ({ world }: Context, { accountId }: Account, { key }: Strategy) =>
  world.movements.some(
    (movement) =>
      movement.status === 'Pending' &&
      movement.accountId === accountId &&
      (movement.from === key || movement.parts.some(({ strategy }) => strategy === key)),
  );

/** Strategies whose pages show sections without their optional parts. */
const plain = ['uplands', 'velor-passive'];

/** Sections that only some strategies have. */
const ownSections = (context: Context, strategy: Strategy, account?: Account) => {
  const { key } = strategy;
  const isFull = !plain.includes(key);
  const picture = strategyPicture(strategy);
  const sections = {
    corestone: () => [trades(context, strategy, holdingInfo), team(isFull), recentContent(isFull), learn(isFull)],
    farwater: () => [
      trades(context, strategy, holdingInfo),
      team(isFull, peopleWithLongTexts),
      textBlock(strategy, isFull),
    ],
    uplands: () => [
      team(isFull),
      recentContent(isFull),
      learn(isFull),
      promo(isFull),
      ...miniCard(context, strategy, isFull, account),
    ],
    'velor-passive': () => [
      highlight(strategy, isFull),
      recommendation(strategy, picture, isFull),
      textBlock(strategy, isFull),
      links(isFull),
    ],
    'velor-treasury': () => [income(context.world, strategy, account), highlight(strategy, isFull)],
    'ark-ventures': () => [highlight(strategy, isFull), textBlock(strategy, isFull)],
    steadyline: () => [income(context.world, strategy, account), textBlock(strategy, isFull), links(isFull)],
    // The link to retirement needs an account.
    grovehouse: () => [highlight(strategy, isFull), ...(account ? [promo(isFull)] : []), textBlock(strategy, isFull)],
    coinvault: () => [
      highlight(strategy, isFull),
      recommendation(strategy, picture, isFull),
      ...miniCard(context, strategy, isFull, account),
      // Without money in the strategy, the film is at the top of the page.
      ...(account && valueOf(context.world, account.accountId, key) > 0 ? [pitch(strategy, picture)] : []),
    ],
  };
  return key in sections ? sections[key as keyof typeof sections]() : [];
};

const overview = (context: Context, strategy: Strategy, account: Account | undefined, value: number) => {
  const minimum = account
    ? relevantMinimum(context.world, account, strategy.key)
    : strategy.minimums.individual.initial;
  const isFull = !plain.includes(strategy.key);
  const holdings = countHoldings(context, strategy.key, account?.accountId);
  const picture = strategyPicture(strategy);
  const chart = performanceSections(context, strategy, account).slice(0, 1);
  const first =
    account && value > 0
      ? [
          // The chart shows the balance, too.
          ...(isPending(context, account, strategy) ? [pendingBalance(value)] : []),
          ...chart,
          { __typename: 'UiStrategySectionRecentActivity' as const, sectionId: 'recent-activity' },
          withdrawals(context, strategy),
          cashReserve(context, account, isFull),
          description(context, strategy, isFull, account),
        ]
      : [description(context, strategy, isFull, account, picture), keyPoints(strategy, minimum, holdings), ...chart];
  return [
    ...(context.investor?.unsuitable.includes(strategy.key) ? [suitabilityWarning] : []),
    ...first,
    holdingsSummary(strategy),
    ...(['corestone', 'velor-passive'].includes(strategy.key) ? [industriesSummary(context, strategy, account)] : []),
    ...ownSections(context, strategy, account),
    aboutManager(strategy, isFull),
  ];
};

const footer = (strategy: Strategy, account: Account | undefined, isInvested: boolean) => {
  const accountId = account?.accountId;
  const invest = custom('NAVIGATE_DEPOSIT', { individualFundingStrategyKey: strategy.key, accountId });
  const withdraw = custom('START_WITHDRAWAL_FROM_SINGLE_STRATEGY', {
    strategyKey: strategy.key,
    accountId,
    ...(withdrawalTutorials.some(({ strategyKey }) => strategyKey === strategy.key) && { tutorial: true }),
  });
  return {
    text: 'Invest',
    buttons: [
      ...(isInvested ? [{ text: 'Withdraw', primary: false, action: withdraw }] : []),
      { text: isInvested ? 'Add funds' : 'Invest', primary: true, action: invest },
    ],
  };
};

/** Pictures of strategies that don't use that of their asset type. */
const pictures: Partial<Record<string, MotifName>> = { uplands: 'sprouts', 'velor-passive': 'rings' };

type Pictured = Pick<Strategy, 'key' | 'assetType'>;

const motifOf = (strategy: Pictured) => pictures[strategy.key] ?? assetTypeOf(strategy).picture;

export const strategyPicture = (strategy: Pictured) => image(pictureOf.photo(motifOf(strategy)));

export const strategyHeader = (strategy: Pick<Strategy, 'name' | 'organisationName' | 'assetType' | 'key'>) => {
  const { colour, iconBackground } = assetTypeOf(strategy);
  return {
    strategyDisplayName: strategy.name,
    organizationDisplayName: strategy.organisationName,
    headerBackgroundImage: image(pictureOf.header(motifOf(strategy))),
    gradient: gradient([`${iconBackground}A6`, '#FFFFFF'], [`${colour}59`, '#1E1E1E']),
  };
};

export const strategyScreen = (context: Context, strategy: Strategy, account?: Account) => {
  const { world } = context;
  const value = account ? valueOf(world, account.accountId, strategy.key) : 0;
  const isInvested = value > 0;
  const [, general] = performanceSections(context, strategy, account);
  const group = <Section>(sectionGroupId: StrategyScreenSectionGroupId, title: string, sections: Section[]) => ({
    sectionGroupId,
    title,
    sections,
  });
  return {
    header: strategyHeader(strategy),
    footerCTA: {
      ...footer(strategy, account, isInvested),
      clippy: isInvested ? guidance(context, strategy) : undefined,
    },
    alertCallout: strategy.liquid
      ? undefined
      : { variant: 'WARNING', message: 'Withdrawals are paid at the end of each quarter.' },
    sectionGroups: [
      group('OVERVIEW', 'Overview', overview(context, strategy, account, value)),
      group('PERFORMANCE', 'Performance', [
        ...(general ? [general] : []),
        returns(context, strategy, isInvested ? account : undefined),
        benchmarks,
      ]),
      group('HOLDINGS', 'Holdings', [
        {
          ...industries(context, strategy, account),
          holdingsDisclaimerInfoText:
            'Weights are those of the **last close**. They move with prices, and when the team buys or sells.',
        },
        ...(strategy.key === 'grovehouse' || strategy.key === 'uplands'
          ? [missingHoldings(strategy.key === 'grovehouse')]
          : []),
        allHoldings(strategy),
      ]),
      ...(isInvested
        ? [
            group('ACTIVITY', 'Activity', [
              {
                __typename: 'UiStrategySectionActivityCenter' as const,
                sectionId: 'activity',
                title: 'Your activity',
                accountType: plain.includes(strategy.key) ? undefined : account?.type,
                externalActivityCategories: [
                  'DEPOSIT_INVESTMENT',
                  'WITHDRAWAL',
                  'REBALANCE',
                  'INTEREST_DIVIDEND',
                  'PROMO',
                  'FEE',
                ],
                limit: 5,
              },
            ]),
          ]
        : []),
      group('FAQ', 'Questions', [questions(strategy, !plain.includes(strategy.key))]),
    ],
  };
};

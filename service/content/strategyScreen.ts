import type { Context } from '../context.ts';
import type { MotifName } from '../pictures/photo.ts';
import { custom, glyphIcon, gradient, image, logo, openText, pictureOf, plainColor } from '../ui.ts';
import { assetTypeOf } from '../world/catalogue.ts';
import { sectorsOf } from '../world/holdings.ts';
import { relevantMinimum } from '../world/orders.ts';
import { accountTotal, performanceOf, holdingsOf, valueOf } from '../world/portfolio.ts';
import { asOfText, offeredReportKeys } from '../world/reports.ts';
import type { Account, Strategy } from '../world/types.ts';
import { dollars, percent } from '../world/wording.ts';
import { questionsAbout } from './questions.ts';

const disclosures = (strategy: Strategy) => ({
  text: 'View Disclosures',
  uiAction: openText(
    'Past performance does not guarantee future results.',
    `${strategy.name} can lose value. Returns are shown before taxes.`,
  ),
});

const sectorColours = ['#5E8BFF', '#4FE8C1', '#FF8B71', '#F99703', '#9A4AFF', '#28D4FA'];

const industries = (context: Context, { key, basket }: Strategy) => {
  const sectors = sectorsOf(context.world, key);
  return {
    title: 'What it holds',
    subtitle: 'By industry',
    pieChartText: 'Holdings',
    holdingCount: Object.keys(basket).length,
    holdingDimensions: [
      {
        dimensionKey: 'industry',
        dimensionDisplayName: 'Industry',
        categoryCount: sectors.length,
        categories: sectors.map(([label, weight], place) => ({
          __typename: 'HoldingDimensionIndustryCategory',
          dimensionKey: 'industry',
          category: label.toLowerCase(),
          label,
          weight,
          color: sectorColours[place % sectorColours.length],
          opacity: 1,
        })),
      },
    ],
  };
};

const performanceSections = (context: Context, strategy: Strategy, account?: Account) => {
  const chartColor = plainColor(assetTypeOf(strategy).colour);
  const { world } = context;
  const value = account ? valueOf(world, account.accountId, strategy.key) : 0;
  const own = {
    __typename: 'UiStrategySectionPerformance',
    sectionId: 'performance',
    title: 'Your performance',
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
    __typename: 'UiStrategySectionTwrPerformance',
    sectionId: 'returns',
    title: 'Performance of the strategy',
    subtitle: 'For everybody who holds it',
    chartColor,
    showPercent: true,
    footerLink: disclosures(strategy),
  };
  return value > 0 ? [own, general] : [general];
};

const overview = (context: Context, strategy: Strategy, account?: Account) => {
  const minimum = account
    ? relevantMinimum(context.world, account, strategy.key)
    : strategy.minimums.individual.initial;
  return [
    ...performanceSections(context, strategy, account),
    { __typename: 'UiStrategySectionRecentActivity', sectionId: 'recent-activity' },
    {
      __typename: 'UiStrategySectionKeyPoints',
      sectionId: 'key-points',
      header: `About ${strategy.name}`,
      strategyAbout: strategy.summary,
      keyPoints: [
        { attribute: 'Minimum', value: dollars(minimum) },
        { attribute: 'Withdrawals', value: strategy.withdrawals },
        { attribute: 'Holdings', value: String(Object.keys(strategy.basket).length) },
        { attribute: 'Managed by', value: strategy.organisationName },
      ],
    },
    {
      __typename: 'UiStrategySectionHoldingsSummary',
      sectionId: 'holdings-summary',
      title: 'Top holdings',
      numHoldingsToShow: 3,
      seeMoreCta: {
        text: 'See all',
        uiAction: {
          __typename: 'NavigateToSectionGroupStrategyScreenUiAction',
          _actionType: 'STRATEGY_SCREEN__NAVIGATE_TO_SECTION_GROUP',
          sectionGroupId: 'HOLDINGS',
          sectionId: 'holdings',
        },
      },
    },
    {
      __typename: 'UiStrategySectionAboutManager',
      sectionId: 'manager',
      title: strategy.organisationName,
      logo: logo(strategy.organisationName),
      body: 'The people who pick and watch the holdings.',
      valuePropositions: [
        { icon: glyphIcon('eye'), text: 'Every holding is reviewed every week' },
        { icon: glyphIcon('scales'), text: 'No holding may grow too large' },
      ],
    },
  ];
};

const footer = (strategy: Strategy, account: Account | undefined, isHeld: boolean) => {
  const accountId = account?.accountId;
  const invest = custom('NAVIGATE_DEPOSIT', { individualFundingStrategyKey: strategy.key, accountId });
  const withdraw = custom('START_WITHDRAWAL_FROM_SINGLE_STRATEGY', { strategyKey: strategy.key, accountId });
  return {
    text: 'Invest',
    buttons: [
      ...(isHeld ? [{ text: 'Withdraw', primary: false, action: withdraw }] : []),
      { text: isHeld ? 'Add funds' : 'Invest', primary: true, action: invest },
    ],
  };
};

/** Strategies that don't stand for their whole asset type. */
const pictures: Partial<Record<string, MotifName>> = { uplands: 'sprouts', 'velor-passive': 'rings' };

export const strategyHeader = (strategy: Pick<Strategy, 'name' | 'organisationName' | 'assetType' | 'key'>) => {
  const { colour, iconBackground } = assetTypeOf(strategy);
  return {
    strategyDisplayName: strategy.name,
    organizationDisplayName: strategy.organisationName,
    headerBackgroundImage: image(pictureOf.photo(pictures[strategy.key] ?? assetTypeOf(strategy).picture)),
    gradient: gradient([iconBackground, '#FFFFFF'], [colour, '#1E1E1E']),
  };
};

export const strategyScreen = (context: Context, strategy: Strategy, account?: Account) => {
  const isHeld = account !== undefined && valueOf(context.world, account.accountId, strategy.key) > 0;
  const { percent: change } = performanceOf(
    context.world,
    holdingsOf(context.world, account ? [account.accountId] : [], [strategy.key]),
    'YTD',
  );
  return {
    header: strategyHeader(strategy),
    footerCTA: footer(strategy, account, isHeld),
    sectionGroups: [
      { sectionGroupId: 'OVERVIEW', title: 'Overview', sections: overview(context, strategy, account) },
      {
        sectionGroupId: 'HOLDINGS',
        title: 'Holdings',
        sections: [
          {
            __typename: 'UiStrategySectionHoldingsMetadata',
            sectionId: 'industries',
            ...industries(context, strategy),
          },
          { __typename: 'UiStrategySectionHoldingsList', sectionId: 'holdings', title: 'All holdings' },
        ],
      },
      {
        sectionGroupId: 'ACTIVITY',
        title: 'Activity',
        sections: [
          {
            __typename: 'UiStrategySectionActivityCenter',
            sectionId: 'activity',
            title: 'Your activity',
            externalActivityCategories: ['DEPOSIT_INVESTMENT', 'WITHDRAWAL', 'REBALANCE'],
            limit: 5,
          },
          ...(strategy.liquid
            ? []
            : [
                {
                  __typename: 'UiStrategySectionWithdrawals',
                  sectionId: 'withdrawals',
                  title: 'Withdrawals',
                  copy: 'Money can be taken out **four times a year**.',
                },
              ]),
          ...(isHeld
            ? [
                {
                  __typename: 'UiStrategySectionPerformanceStats',
                  sectionId: 'stats',
                  title: 'This year',
                  stats: [{ label: 'Year to date', value: percent(change) }],
                },
              ]
            : []),
        ],
      },
      {
        sectionGroupId: 'FAQ',
        title: 'Questions',
        sections: [
          {
            __typename: 'UiStrategySectionFaqList',
            sectionId: 'questions',
            title: 'Questions',
            questions: questionsAbout('MANAGED_STOCKS').map(([question, answer]) => ({ question, answer })),
          },
        ],
      },
    ],
  };
};

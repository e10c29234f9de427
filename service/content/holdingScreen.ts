import type { Context } from '../context.ts';
import { goTo, logo, plainColor } from '../ui.ts';
import { assetTypeOf, findStrategy } from '../world/catalogue.ts';
import { findSecurity, positionsOf, securityChange } from '../world/holdings.ts';
import { closeOf } from '../world/market.ts';
import { type PeriodKey, today } from '../world/portfolio.ts';
import { Refusal } from '../world/refusal.ts';
import { asOfText } from '../world/reports.ts';
import { exactDollars, percent } from '../world/wording.ts';

const findHolding = (id: string) => {
  const [strategyKey = '', symbol = ''] = id.split(':');
  const security = findSecurity(symbol);
  const strategy = findStrategy(strategyKey);
  if (!security || !strategy || !(symbol in strategy.basket)) {
    throw new Refusal('We could not find that holding.', 'NOT_FOUND');
  }
  return { security, strategy };
};

const changes: [label: string, period: PeriodKey][] = [
  ['Past day', 'd1'],
  ['Past month', 'm1'],
  ['Year to date', 'YTD'],
  ['Past year', 'y1'],
];

export const holdingScreen = (context: Context, holdingInfoId: string, accountId: string) => {
  const { security, strategy } = findHolding(holdingInfoId);
  const { symbol, name, sector } = security;
  const own = positionsOf(context.world, accountId, strategy.key).find(({ id }) => id === holdingInfoId);
  const sections = [
    {
      __typename: 'UiHoldingScreenHeader' as const,
      sectionId: 'header',
      title: name,
      subtitle: symbol,
      imageAsset: logo(symbol),
    },
    {
      __typename: 'UiHoldingScreenChart' as const,
      sectionId: 'chart',
      symbol,
      chartColor: plainColor(assetTypeOf(strategy).colour),
    },
    {
      __typename: 'UiHoldingScreenStats' as const,
      sectionId: 'stats',
      title: 'Performance',
      subtitle: asOfText(context.world),
      performanceStatsMeta: [
        { name: 'Price', value: exactDollars(closeOf(symbol, today(context.world))) },
        ...changes.map(([label, period]) => ({
          name: label,
          value: percent(securityChange(context.world, symbol, period)),
        })),
        ...(own?.amount ? [{ name: 'Your part', value: exactDollars(own.amount) }] : []),
      ],
    },
    {
      __typename: 'UiHoldingScreenDetails' as const,
      sectionId: 'details',
      title: `About ${name}`,
      body: `${name} is held by ${strategy.name}.`,
      details: [
        { title: 'Sector', body: sector },
        { title: 'Weight', body: percent(own?.weight ?? 0) },
      ],
    },
    {
      __typename: 'UiHoldingScreenOtherStrategyHoldings' as const,
      sectionId: 'others',
      title: `More in ${strategy.name}`,
      strategyKey: strategy.key,
      seeMoreCta: { text: 'See all', uiAction: goTo('Strategy', { strategyKey: strategy.key }) },
    },
  ];
  return { id: `${accountId}:${holdingInfoId}`, title: name, sections };
};

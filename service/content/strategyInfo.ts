import { openAccountsOf, type Context } from '../context.ts';
import { gradient, glyphIcon, plainColor } from '../ui.ts';
import { type AssetTypeEntry, findStrategy, listedStrategies } from '../world/catalogue.ts';
import { isInvestedIn } from '../world/portfolio.ts';
import type { Investor, Strategy } from '../world/types.ts';
import { cashName, dollars } from '../world/wording.ts';

const minimumsOf = ({ minimums }: Pick<Strategy, 'minimums'>) => {
  const withTexts = (amounts: Strategy['minimums']['ira']) => ({
    ...amounts,
    initialDisplay: dollars(amounts.initial),
    incrementalDisplay: dollars(amounts.incremental),
  });
  return { individual: withTexts(minimums.individual), ira: withTexts(minimums.ira) };
};

const describe = (strategy: Strategy, clientIsInvested: boolean) => ({
  id: strategy.key,
  strategyKey: strategy.key,
  displayName: strategy.name,
  mandate: strategy.subtitle,
  summary: strategy.summary,
  subtitle: strategy.subtitle,
  assetType: strategy.assetType,
  hasScorecard: false,
  icon: glyphIcon(strategy.icon),
  icons: null,
  organizationType: strategy.organisation,
  organizationDisplayName: strategy.organisationName,
  appViewingPermissions: { canViewStrategyDetail: true },
  characteristics: {
    minimumInvestments: { clientIsInvested, ...minimumsOf(strategy) },
    withdrawalFrequency: strategy.withdrawals,
    liquidity: strategy.liquid ? 1 : 0,
  },
});

const cash = (investor?: Investor): Strategy => ({
  key: 'cash',
  icon: 'coins',
  name: cashName(investor),
  subtitle: 'Ready when you need it',
  summary: 'Uninvested money that earns interest every day.',
  organisation: 'Velor',
  organisationName: 'Velor',
  assetType: 'Cash',
  grouping: 'cash',
  basket: {},
  minimums: {
    individual: { initial: 0, incremental: 0, balance: 0 },
    ira: { initial: 0, incremental: 0, balance: 0 },
  },
  risk: 'Low',
  liquid: true,
  withdrawals: 'Daily',
});

/** Combines all accounts of an investor, because the client's cache keeps one record per strategy. */
export const strategyInfo = (context: Context, key: string) => {
  const strategy = key === 'cash' ? cash(context.investor) : findStrategy(key);
  if (!strategy) return null;
  const accounts = context.investor ? openAccountsOf(context) : [];
  return describe(strategy, isInvestedIn(context.world, accounts, key));
};

/** All strategies offered to an investor, including cash. */
export const offeredStrategies = (context: Context) => [...listedStrategies, cash(context.investor)];

export const assetTypeUi = ({ colour, iconBackground }: AssetTypeEntry) => ({
  color: plainColor(colour),
  iconBackgroundColor: plainColor(iconBackground),
  textColor: plainColor('#202124'),
  gradient: gradient([iconBackground, '#FFFFFF'], [colour, '#1E1E1E']),
});

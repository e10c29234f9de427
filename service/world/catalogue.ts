import type { AssetType } from '../../src/graphql/generated/schema.ts';
import type { MotifName } from '../pictures/photo.ts';
import { farwater, farwaterSecurities } from './farwater.ts';
import type { Security, Strategy } from './types.ts';

/** Yearly interest on cash, as a fraction. */
export const CASH_RATE = 0.038;

/** Yearly yield of short government bonds. */
export const TREASURY_YIELD = 0.0492;

export const securities: Security[] = [
  ...farwaterSecurities,
  { symbol: 'NWL', name: 'Northwell Systems', sector: 'Technology', kind: 'share', prices: [1, 82, 0.16, 0.24] },
  { symbol: 'ORB', name: 'Orbis Health', sector: 'Health care', kind: 'share', prices: [2, 140, 0.14, 0.26] },
  { symbol: 'HVN', name: 'Haven Foods', sector: 'Consumer goods', kind: 'share', prices: [3, 55, 0.1, 0.2] },
  { symbol: 'TRK', name: 'Trekline Mobility', sector: 'Industry', kind: 'share', prices: [4, 31, 0.12, 0.34] },
  { symbol: 'PLM', name: 'Plumage Robotics', sector: 'Technology', kind: 'share', prices: [5, 18, 0.08, 0.38] },
  { symbol: 'BND', name: 'Broad Bond Fund', sector: 'Bonds', kind: 'bond', prices: [6, 50, 0.045, 0.04] },
  { symbol: 'MUN', name: 'City Notes Fund', sector: 'Bonds', kind: 'bond', prices: [7, 25, 0.035, 0.03] },
  { symbol: 'TBL', name: 'Treasury Bills to 3 Months', sector: 'Bonds', kind: 'bond', prices: [13, 100, 0.049, 0.002] },
  { symbol: 'TNT', name: 'Treasury Notes to 2 Years', sector: 'Bonds', kind: 'bond', prices: [14, 50, 0.047, 0.01] },
  {
    symbol: 'VEN',
    name: 'Private Companies Fund',
    sector: 'Private companies',
    kind: 'fund',
    prices: [15, 25, 0.13, 0.18],
  },
  { symbol: 'CNA', name: 'Argent', sector: 'Digital assets', kind: 'coin', prices: [8, 40, 0.3, 0.6] },
  { symbol: 'CNB', name: 'Bluecoin', sector: 'Digital assets', kind: 'coin', prices: [9, 9, 0.2, 0.7] },
  { symbol: 'GRV', name: 'Grove Apartments', sector: 'Real estate', kind: 'private', prices: [11, 34, 0.07, 0.12] },
  { symbol: 'HML', name: 'Homeland Storage', sector: 'Real estate', kind: 'private', prices: [12, 21, 0.06, 0.14] },
  { symbol: 'IDX', name: 'Whole Market Fund', sector: 'All sectors', kind: 'fund', prices: [10, 70, 0.11, 0.15] },
];

const minimums = (initial: number, balance = initial) => ({
  individual: { initial, incremental: 100, balance },
  ira: { initial, incremental: 100, balance },
});

/** Strategies shown in lists. */
export const listedStrategies: Strategy[] = [
  {
    key: 'corestone',
    icon: 'mountains',
    name: 'Corestone',
    subtitle: 'Large, proven companies',
    summary: 'A focused portfolio of established companies, picked and watched by our own team.',
    organisation: 'Velor',
    organisationName: 'Velor',
    assetType: 'Stocks',
    grouping: 'growth',
    basket: { NWL: 3, ORB: 2, HVN: 4 },
    minimums: minimums(100),
    risk: 'Medium',
    liquid: true,
    withdrawals: 'Daily',
  },
  {
    key: 'uplands',
    icon: 'plant',
    name: 'Uplands',
    subtitle: 'Young, growing companies',
    summary: 'Smaller companies that can grow quickly, and fall quickly too.',
    organisation: 'Velor',
    organisationName: 'Velor',
    assetType: 'Stocks',
    grouping: 'growth',
    basket: { TRK: 5, PLM: 6 },
    minimums: minimums(100),
    risk: 'High',
    liquid: true,
    withdrawals: 'Daily',
  },
  {
    key: 'velor-passive',
    icon: 'chart-pie-slice',
    name: 'Index Portfolio',
    subtitle: 'The whole market at a low cost',
    summary: 'One fund that holds a little of every listed company.',
    organisation: 'Velor',
    organisationName: 'Velor',
    assetType: 'Stocks',
    grouping: 'core',
    basket: { IDX: 1 },
    minimums: minimums(100),
    risk: 'Medium',
    liquid: true,
    withdrawals: 'Daily',
  },
  {
    key: 'steadyline',
    icon: 'anchor',
    name: 'Steadyline',
    subtitle: 'Bonds for a calmer ride',
    summary: 'High-quality bonds that pay a regular income.',
    organisation: 'ThirdParty',
    organisationName: 'Harbor Row',
    assetType: 'Bonds',
    grouping: 'income',
    basket: { BND: 3, MUN: 2 },
    minimums: minimums(500),
    risk: 'Low',
    liquid: false,
    withdrawals: 'Quarterly',
  },
  {
    key: 'grovehouse',
    icon: 'buildings',
    name: 'Grovehouse',
    subtitle: 'Homes that pay rent',
    summary: 'Private real estate across the country. Money can be taken out four times a year.',
    organisation: 'ThirdParty',
    organisationName: 'Harbor Row',
    assetType: 'RealEstate',
    grouping: 'income',
    basket: { GRV: 4, HML: 3 },
    minimums: minimums(1000),
    risk: 'Medium',
    liquid: false,
    withdrawals: 'Quarterly',
  },
  {
    key: 'velor-treasury',
    icon: 'bank',
    name: 'Velor Treasury',
    subtitle: 'Government bonds, paid each month',
    summary: 'Short-term government bonds. Their income is paid every month.',
    organisation: 'Velor',
    organisationName: 'Velor',
    assetType: 'Bonds',
    grouping: 'income',
    basket: { TBL: 3, TNT: 2 },
    minimums: minimums(100),
    risk: 'Low',
    liquid: true,
    withdrawals: 'Daily',
  },
  {
    key: 'ark-ventures',
    icon: 'rocket-launch',
    name: 'Harbor Row Ventures',
    subtitle: 'Private companies, before they are listed',
    summary: 'Young companies that no exchange trades yet. Money can be taken out four times a year.',
    organisation: 'ThirdParty',
    organisationName: 'Harbor Row',
    assetType: 'VentureCapital',
    grouping: 'alternatives',
    basket: { VEN: 4 },
    minimums: minimums(500),
    risk: 'High',
    liquid: false,
    withdrawals: 'Quarterly',
  },
  {
    key: 'coinvault',
    icon: 'vault',
    name: 'Coinvault',
    subtitle: 'The largest digital assets',
    summary: 'Digital assets, weighted by size. Expect strong swings.',
    organisation: 'Velor',
    organisationName: 'Velor',
    assetType: 'Cryptocurrencies',
    grouping: 'alternatives',
    basket: { CNA: 2, CNB: 5 },
    minimums: minimums(100),
    risk: 'High',
    liquid: true,
    withdrawals: 'Daily',
  },
];

/** All strategies that accept money. The last is reachable only by its link. */
export const strategies = [...listedStrategies, farwater];

/** Strategies that allow withdrawals only four times a year. */
export const limitedStrategies = strategies.filter(({ liquid }) => !liquid);

export interface AssetTypeEntry {
  key: AssetType;
  name: string;
  /** Colour in bars and charts. */
  colour: string;
  /** Background of dark icons, in both themes. */
  iconBackground: string;
  picture: MotifName;
}

/** In display order. */
export const assetTypes: AssetTypeEntry[] = [
  { key: 'Stocks', name: 'Stocks', colour: '#5E8BFF', iconBackground: '#A9C1FF', picture: 'peaks' },
  { key: 'Bonds', name: 'Bonds', colour: '#0E4677', iconBackground: '#9CC7EC', picture: 'waves' },
  { key: 'Cryptocurrencies', name: 'Crypto', colour: '#FF8B71', iconBackground: '#FFC2B3', picture: 'cells' },
  { key: 'RealEstate', name: 'Real Estate', colour: '#28D4FA', iconBackground: '#A8ECFB', picture: 'houses' },
  {
    key: 'VentureCapital',
    name: 'Venture',
    colour: '#9A4AFF',
    iconBackground: '#D9BDFF',
    picture: 'sprouts',
  },
  { key: 'Cash', name: 'Cash', colour: '#4FE8C1', iconBackground: '#A6F3DF', picture: 'coins' },
];

export const groupings = [
  { key: 'growth', name: 'Growth', description: 'For the long run.', iconBackground: '#A9C1FF' },
  { key: 'core', name: 'Core', description: 'The whole market in one place.', iconBackground: '#C9B6FF' },
  { key: 'income', name: 'Income', description: 'Regular payments, fewer surprises.', iconBackground: '#9CC7EC' },
  { key: 'alternatives', name: 'Alternatives', description: 'Moves on its own.', iconBackground: '#FFC2B3' },
  { key: 'cash', name: 'Cash', description: 'Ready when you need it.', iconBackground: '#A6F3DF' },
];

export const assetTypeOf = ({ assetType }: Pick<Strategy, 'assetType'>) =>
  assetTypes.find(({ key }) => key === assetType)!;

export const findStrategy = (key: string) => strategies.find((strategy) => strategy.key === key);

export const assetTypeOfKey = (key: string): AssetType => findStrategy(key)?.assetType ?? 'Cash';

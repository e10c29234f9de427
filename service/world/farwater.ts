import type { Security, Strategy } from './types.ts';

// Strategy for testing the limits of pages: more than 500 securities, and the longest allowed names. Nobody holds it
// and no list shows it: open it by its link.

const places = [
  'Adria',
  'Baltic',
  'Caspian',
  'Danube',
  'Ebro',
  'Fjord',
  'Ganges',
  'Hudson',
  'Iberia',
  'Jutland',
  'Kamchatka',
  'Lagoon',
  'Mekong',
  'Nordic',
  'Orinoco',
  'Pampas',
  'Quebec',
  'Rhine',
  'Sahel',
  'Tasman',
  'Ural',
  'Volta',
  'Weser',
  'Yukon',
  'Zambezi',
];
const trades = [
  'Precision Instruments',
  'Shipping',
  'Foods',
  'Paper Mills',
  'Software',
  'Railways',
  'Glass',
  'Pharma',
  'Textiles',
  'Energy',
  'Timber',
  'Insurance',
  'Optics',
  'Ceramics',
  'Telecommunications',
  'Dairies',
  'Robotics',
  'Hotels',
  'Cement',
  'Tools',
];
const sectors = [
  'Transportation, Logistics and Infrastructure',
  'Consumer Goods and Household Products',
  'Industry',
  'Technology',
  'Health Care Equipment and Services',
];

export const farwaterSecurities: Security[] = places.flatMap((place, row) =>
  trades.map((trade, column) => {
    const seed = 100 + row * trades.length + column;
    return {
      symbol: `F${seed}`,
      name: `${place} ${trade}`,
      sector: sectors[column % sectors.length]!,
      kind: 'share',
      prices: [seed, 10 + (seed % 90), 0.04 + (seed % 9) / 100, 0.2 + (seed % 5) / 20],
    };
  }),
);

export const farwater: Strategy = {
  key: 'farwater',
  icon: 'globe',
  name: 'Farwater International Smaller Companies',
  subtitle: 'Small companies from all over the world',
  summary:
    'Five hundred smaller companies outside the United States, each with a small weight, so that no single one decides about the whole.',
  organisation: 'ThirdParty',
  organisationName: 'Harbor Row International Investment Partners',
  assetType: 'Stocks',
  grouping: 'growth',
  // Prices differ a lot. These share counts keep the weights similar.
  basket: {
    ...Object.fromEntries(
      farwaterSecurities.map(({ symbol, prices: [, first] }, place) => [
        symbol,
        Math.ceil((200 + 40 * (place % 7)) / first),
      ]),
    ),
    // Corestone holds these, too.
    NWL: 3,
    ORB: 2,
  },
  minimums: {
    individual: { initial: 25_000, incremental: 1000, balance: 25_000 },
    ira: { initial: 25_000, incremental: 1000, balance: 25_000 },
  },
  risk: 'High',
  liquid: false,
  withdrawals: 'Quarterly',
};

/** Bundles of strategies. A purchase is split among them. */
export const offerings = {
  'managed-stocks': {
    name: 'Managed Stocks',
    description: 'Companies picked and watched by our investment team.',
    shares: { corestone: 0.7, uplands: 0.3 } as Record<string, number>,
    minimum: 500,
  },
  'index-investing': {
    name: 'Index Investing',
    description: 'The whole market at a low cost.',
    shares: { 'velor-passive': 1 } as Record<string, number>,
    minimum: 500,
  },
};

export type OfferingKey = keyof typeof offerings;

export const findOffering = (key: string) =>
  Object.hasOwn(offerings, key) ? offerings[key as OfferingKey] : undefined;

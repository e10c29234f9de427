import { glyphIcon, goTo, image, openDrawer, pictureOf } from '../ui.ts';
import { assetTypeOf } from '../world/catalogue.ts';
import type { Strategy } from '../world/types.ts';

// Explanations on a strategy's page, shown in drawers.

/** Tooltip with nothing but a title. */
export const withdrawalsTooltip = openDrawer('strategy/tooltip', {
  title: 'Withdrawals are paid to your linked bank.',
});

/** Tooltip with every optional part. Links to the page of the asset class. */
export const holdingsTooltip = (strategy: Strategy) => {
  const { key, name } = assetTypeOf(strategy);
  return openDrawer('strategy/tooltip', {
    eyebrow: strategy.name,
    title: 'What it holds',
    content: 'All holdings, weighted by their value at the last close. They **add up to 100%**.',
    accordion: [
      {
        key: 'How they are chosen',
        value: 'The team reads reports, visits companies and talks to their customers before it buys.',
        icon: glyphIcon('magnifying-glass'),
      },
      {
        key: 'How they are watched',
        value: 'Each holding is reviewed every week. What has grown too large is sold down.',
        image: image(pictureOf.glyph('eye'), { width: 20, height: 20 }),
      },
    ],
    items: [
      { key: 'Reviewed', value: 'Every week' },
      { key: 'Largest share allowed', value: '40%' },
    ],
    inlineCta: { text: `More about ${name.toLowerCase()}`, action: goTo('AssetClass', { assetType: key }) },
    ctaLabel: 'Understood',
  });
};

/** Share of a strategy in a recommended portfolio. */
export const suggestedShareOf = ({ assetType }: Strategy) => (assetType === 'Stocks' ? 0.35 : 0.1);
const suggestedShareOfClass = ({ assetType }: Strategy) => (assetType === 'Stocks' ? 0.6 : 0.15);

export const suggestedShare = (strategy: Strategy) => {
  const { name, colour, iconBackground } = assetTypeOf(strategy);
  return openDrawer('strategy/recommendation-pie', {
    eyebrow: 'Suggested share',
    title: `${strategy.name} in your portfolio`,
    pie: {
      strategy: { percent: suggestedShareOf(strategy), color: colour, strategyName: strategy.name },
      asset: {
        percent: suggestedShareOfClass(strategy),
        color: { light: iconBackground, dark: iconBackground },
        assetName: name,
        subtext: `With all other ${name.toLowerCase()}`,
      },
      centerSuffix: 'of all',
    },
  });
};

export const assetClassTooltip = (strategy: Strategy) => {
  const { key, name } = assetTypeOf(strategy);
  return openDrawer('strategy/asset-tooltip', {
    title: name,
    content: `${strategy.name} belongs to this asset class. What belongs together tends to rise and fall together.`,
    assetType: key,
    strategyKey: strategy.key,
    strategyListTitle: 'All strategies of this class',
    sortStrategies: 'asc',
    list: {
      title: 'Good to know',
      items: [
        {
          image: image(pictureOf.glyph('scales'), { width: 20, height: 20 }),
          title: 'Spread your money',
          subtitle: 'Several classes together move less than one alone.',
        },
        {
          image: image(pictureOf.glyph('hourglass'), { width: 20, height: 20 }),
          title: 'Give it time',
          subtitle: 'Good years outweigh bad ones the longer you stay.',
        },
      ],
    },
  });
};

import type { AssetType } from '../../src/graphql/generated/schema.ts';
import type { Context } from '../context.ts';
import { custom, gradient, image, pictureOf } from '../ui.ts';
import { assetTypes, strategies } from '../world/catalogue.ts';
import { Refusal } from '../world/refusal.ts';
import { faqItems } from './questions.ts';
import { assetTypeUi, strategyInfo } from './strategyInfo.ts';

const reasons: Partial<Record<AssetType, [title: string, subtitle: string][]>> = {
  Stocks: [
    ['Growth', 'Companies that earn more become worth more.'],
    ['Choice', 'Thousands of companies in every trade.'],
  ],
  Bonds: [
    ['Income', 'Borrowers pay interest on fixed dates.'],
    ['Calm', 'Prices move less than those of stocks.'],
  ],
  Cash: [
    ['Ready', 'Use it whenever you like.'],
    ['Earning', 'Interest is added every day.'],
  ],
};

const otherReasons: [string, string][] = [
  ['Something different', 'It moves on its own when stocks fall.'],
  ['For patient money', 'Its value can swing; time evens that out.'],
];

export const assetClassScreen = (context: Context, assetType: AssetType) => {
  const entry = assetTypes.find(({ key }) => key === assetType);
  if (!entry) throw new Refusal('There is nothing in this asset class yet.', 'NOT_FOUND');
  const { name, iconBackground, colour } = entry;
  const keys =
    assetType === 'Cash' ? ['cash'] : strategies.filter((s) => s.assetType === assetType).map(({ key }) => key);
  return {
    header: {
      title: name,
      subtitle: keys.length === 1 ? 'One strategy' : `${keys.length} strategies`,
      logoImage: [],
      ui: {
        background: { image: image(pictureOf.photo(entry.picture)) },
        gradient: gradient([iconBackground, '#FFFFFF'], [colour, '#1E1E1E']),
      },
    },
    footer: { text: 'Invest', action: custom('NAVIGATE_DEPOSIT') },
    sections: [
      {
        __typename: 'UiAssetClassScreenExplore' as const,
        sectionId: 'explore',
        data: {
          v1: {
            assetTypeKey: assetType,
            strategies: keys.map((key) => strategyInfo(context, key)),
            ui: assetTypeUi(entry),
          },
        },
      },
      {
        __typename: 'UiAssetClassScreenWhy' as const,
        sectionId: 'why',
        data: {
          v1: {
            title: name.toLowerCase(),
            whys: (reasons[assetType] ?? otherReasons).map(([title, subtitle], place) => ({
              title,
              subtitle,
              image: image(pictureOf.glyph(place ? 'scales' : 'trend-up'), { width: 24, height: 24 }),
            })),
          },
        },
      },
      {
        __typename: 'UiAssetClassScreenFAQ' as const,
        sectionId: 'questions',
        data: { v1: { faqItems: faqItems() } },
      },
    ],
  };
};

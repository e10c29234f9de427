/*
 * Builds the page that introduces one asset class, from a header with a count of strategies down
 * to questions and answers. The asset type is looked up as a catalogue entry for name, colours and
 * picture, and separately in a table of texts, with shared wording as the fallback. The resulting
 * strategy keys decide both the header's subtitle and whether the section that lists strategies
 * exists. The questions are gathered the same way, and an empty list drops their section. Drawers
 * and tables are built once when the module loads, so requests share them and must not change
 * them.
 */
import type { AssetType } from '../../src/graphql/generated/schema.ts';
import type { Context } from '../context.ts';
import { custom, goTo, gradient, image, logo, openDrawer, pictureOf, playVideo } from '../ui.ts';
import { assetTypes, type AssetTypeEntry, listedStrategies } from '../world/catalogue.ts';
import { questionsAbout } from './questions.ts';
import { assetTypeUi, strategyInfo } from './strategyInfo.ts';

/** Asset types that no deposit offers. */
const rareTypes: AssetTypeEntry[] = [
  {
    key: 'PrivateCredit',
    name: 'Private Credit & Direct Lending',
    colour: '#F99703',
    iconBackground: '#FFD9A3',
    picture: 'columns',
  },
  { key: 'PrivateEquity', name: 'Private Equity', colour: '#5E8BFF', iconBackground: '#A9C1FF', picture: 'harbour' },
  { key: 'AbsoluteReturn', name: 'Absolute Return', colour: '#5E8BFF', iconBackground: '#A9C1FF', picture: 'steps' },
  { key: 'Commodities', name: 'Commodities', colour: '#5E8BFF', iconBackground: '#A9C1FF', picture: 'ridge' },
];

/**
 * Wording and overrides for one asset type. Each optional field has its own fallback in
 * assetClassScreen, so an entry states only what differs.
 */
type Texts = {
  /**
   * Takes the place of the strategy count in the header. Private Credit shows its sentence
   * although it has two strategies.
   */
  subtitle?: string;
  /**
   * Shown next to the film in the first section, not in the header.
   */
  about: string;
  /**
   * Order matters: the first reason gets the rising-trend glyph and later ones get the scales, so
   * three reasons show one trend and two scales.
   */
  reasons: [title: string, subtitle: string][];
  /** Names of companies whose logos appear in the header. */
  logos?: string[];
  /**
   * Replaces the search by asset type. Leaving it out means "look in the catalogue", while an
   * empty list means "show none", so the two are not interchangeable.
   */
  strategyKeys?: string[];
};

/**
 * Stands in for asset types without an entry in texts, such as PrivateEquity. It must stay true
 * for any of them, so it names no product. It sets no strategyKeys, so their strategies come from
 * the catalogue.
 */
const usual: Texts = {
  about: 'It moves on its own, and makes a portfolio steadier as a small part of it.',
  reasons: [
    ['Something different', 'It moves on its own when stocks fall.'],
    ['For patient money', 'Its value can swing; time evens that out.'],
  ],
};

/**
 * A type may be missing here, and then gets the usual wording as a whole; single fields are not
 * mixed from both. Some texts carry Markdown links and bold type, which must survive editing. The
 * keys under PrivateCredit are shown in the order written, and the empty list under Commodities
 * removes both the strategy count and the strategy section.
 */
const texts: Partial<Record<AssetType, Texts>> = {
  Stocks: {
    about: 'A stock is a small part of a company. You share in what it earns, and in what it becomes worth.',
    reasons: [
      ['Growth', 'Companies that earn more become worth more.'],
      ['Choice', 'Thousands of companies in every trade.'],
    ],
    logos: ['Velor', 'Northwell Systems', 'Orbis Health'],
  },
  Bonds: {
    about: 'A bond is a loan to a state or a company. It pays interest, and is paid back on a day that is known.',
    reasons: [
      ['Income', 'Borrowers pay interest on fixed dates.'],
      ['Calm', 'Prices move less than those of stocks.'],
    ],
    logos: ['Velor', 'Harbor Row'],
  },
  Cash: {
    about: 'Cash waits for what you need next, and earns interest meanwhile.',
    reasons: [
      ['Ready', 'Use it whenever you like.'],
      ['Earning', 'Interest is added every day.'],
    ],
  },
  PrivateCredit: {
    subtitle: 'Loans to companies that no exchange trades, made and watched by specialists',
    about:
      'Mid-sized companies often borrow from funds instead of banks. Each loan is negotiated separately, secured by what the company owns, and held until it is paid back. That takes years, and can’t be hurried.',
    reasons: [
      [
        'Higher interest than listed bonds of the same quality',
        'Borrowers pay more because they get their money sooner, from one lender, and on terms that fit them. Read [how loans are chosen](https://velor.example/lending).',
      ],
      [
        'Rates that follow the market',
        'Most loans pay a margin above short-term rates: when those rise, your income rises within **three months**.',
      ],
      ['Little to do with the stock market', 'What a loan pays does not depend on what people think of a share.'],
    ],
    strategyKeys: ['ark-ventures', 'velor-treasury'],
  },
  Commodities: {
    about: 'Metals, grain and energy are bought to be used. Their prices tell how much of them there is.',
    reasons: [['Against rising prices', 'When life gets dearer, so do they.']],
    strategyKeys: [],
  },
};

/**
 * Cash has one fixed key and skips the search. Other types keep the order of listedStrategies, and
 * a type without a listed strategy gives an empty list.
 */
const strategyKeysOf = (assetType: AssetType) =>
  assetType === 'Cash' ? ['cash'] : listedStrategies.filter((s) => s.assetType === assetType).map(({ key }) => key);

/**
 * Zero would read "0 strategies", so the caller checks for an empty list first and shows no
 * subtitle then.
 */
const counted = (total: number) => (total === 1 ? 'One strategy' : `${total} strategies`);

/** More questions than fit on the screen. */
const allQuestions = openDrawer('portfolio-checkup/faq', {
  header: 'All questions',
  list: [
    ...questionsAbout('MANAGED_STOCKS'),
    questionsAbout('INDEX_INVESTING')[0]!,
    ...questionsAbout('YIELDBOX'),
    ['What does a checkup cost?', 'Nothing.'] as const,
    ['How often should I have one?', 'Once a year, and when your plans change.'] as const,
    ['Who sees my portfolio?', 'You, and the people who look after it.'] as const,
  ].map(([header, body]) => ({ header, body })),
  altCta: { text: 'Talk to us' },
  dismissCta: { text: 'Close' },
});

/**
 * One drawer shared by all asset classes that show questions, so its text must not mention a
 * particular one.
 */
const howMuch = openDrawer('recommended-investment/suggestedAllocationInfo', {
  header: 'How much of it is right?',
  text: 'That depends on when you need the money, and on how you feel when prices fall. Your recommendation takes both into account.',
  altCta: { text: 'Ask a person' },
  dismissCta: { text: 'Got It' },
});

/** Links to asset classes that no list contains. */
const relatives: Partial<Record<AssetType, [question: string, to: AssetType]>> = {
  Bonds: ['What about loans to companies?', 'PrivateCredit'],
  RealEstate: ['What else can be touched?', 'Commodities'],
};

/**
 * Puts the general questions first, then a link to a related asset class if there is one, then the
 * two fixed entries.
 */
const questionsOf = (assetType: AssetType) => {
  // This has to return early, because the list below has at least its two fixed entries and could
  // never be empty. Emptiness is what makes the page leave out its question section.
  if (assetType === 'Commodities') return [];
  // Undefined for types without a relative, which then get no extra row. For Bonds the row asks
  // about loans to companies and opens the PrivateCredit page.
  const relative = relatives[assetType];
  return [
    ...questionsAbout().map(([title, content]) => ({
      title,
      action: openDrawer('asset-class/faq', { title, content }),
    })),
    ...(relative ? [{ title: relative[0], action: goTo('AssetClass', { assetType: relative[1] }) }] : []),
    { title: 'How much of it is right for me?', action: howMuch },
    { title: 'All questions', action: allQuestions },
  ];
};

export const assetClassScreen = (context: Context, assetType: AssetType) => {
  // Both lists are searched because rare types are not in the catalogue's own list. The type must
  // be in one of them: otherwise the result is undefined and the next line throws. If a key were
  // in both, the catalogue's entry would win.
  const entry = [...assetTypes, ...rareTypes].find(({ key }) => key === assetType)!;
  // The colours need to be six-digit hex values, since the header's gradient appends two more
  // digits: #FFD9A3 becomes #FFD9A3A6.
  const { name, iconBackground, colour, picture } = entry;
  const own = texts[assetType] ?? usual;
  // An empty list counts as given and is kept; only a missing one starts the search.
  const keys = own.strategyKeys ?? strategyKeysOf(assetType);
  const questions = questionsOf(assetType);
  return {
    header: {
      title: name,
      subtitle: own.subtitle ?? (keys.length ? counted(keys.length) : ''),
      logoImage: (own.logos ?? []).map(logo),
      ui: {
        background: { image: image(pictureOf.header(picture)) },
        gradient: gradient([`${iconBackground}A6`, '#FFFFFF'], [`${colour}59`, '#1E1E1E']),
      },
    },
    footer: { text: 'Invest', action: custom('NAVIGATE_DEPOSIT') },
    sections: [
      {
        __typename: 'UiAssetClassScreenAbout' as const,
        sectionId: 'about',
        data: {
          v1: {
            title: name,
            subtitle: own.about,
            // The page starts with the picture of the asset class, so the film needs another one.
            previewImage: image(pictureOf.photo('rings')),
            action: playVideo(`/pictures/films/${assetType}.m3u8`),
          },
        },
      },
      {
        __typename: 'UiAssetClassScreenWhy' as const,
        sectionId: 'why',
        data: {
          v1: {
            title: name.toLowerCase(),
            whys: own.reasons.map(([title, subtitle], place) => ({
              title,
              subtitle,
              image: image(pictureOf.glyph(place ? 'scales' : 'trend-up'), { width: 20, height: 20 }),
            })),
          },
        },
      },
      ...(keys.length
        ? [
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
          ]
        : []),
      ...(questions.length
        ? [
            {
              __typename: 'UiAssetClassScreenFAQ' as const,
              sectionId: 'questions',
              data: { v1: { faqItems: questions } },
            },
          ]
        : []),
    ],
  };
};

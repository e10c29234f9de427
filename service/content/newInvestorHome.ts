import type { MotifName } from '../pictures/photo.ts';
import { custom, glyphIcon, goTo, gradient, image, inBothThemes, pictureOf } from '../ui.ts';
import { assetTypes, strategies } from '../world/catalogue.ts';
import { faqItems } from './questions.ts';

/** The next step has one name wherever it can be taken. */
const nextStep = (hasAccount: boolean) => ({
  text: hasAccount ? 'Fund your account' : 'Open your account',
  action: custom('CONTINUE_ONBOARDING'),
});

const announcement = (title: string, photo: MotifName, action: object, isNew = false) => ({
  __typename: 'AnnouncementHomeScreenCarouselItem' as const,
  title,
  backgroundImage: image(pictureOf.photo(photo)),
  backgroundOverlay: true,
  action,
  isNew,
});

/** Leads into the guided tour. */
const chapter = (chapterName: string, title: string, photo: MotifName) => ({
  __typename: 'CrashCourseHomeScreenCarouselItem' as const,
  chapterName,
  title,
  backgroundImage: image(pictureOf.photo(photo)),
  backgroundOverlay: true,
});

const header = (hasAccount: boolean) => ({
  __typename: 'UiHomeScreenHeader' as const,
  sectionId: 'header',
  data: {
    v2: {
      title: 'Welcome to Velor',
      subtitle: 'Your money can start working today.',
      carouselItems: [
        chapter('welcome', 'How Velor invests', 'ridge'),
        chapter('personalized-portfolio', 'A portfolio of your own', 'rings'),
        chapter('insights-deep-dive', 'What you can read here', 'horizon'),
        announcement('Cash that earns every day', 'coins', goTo('AssetClass', { assetType: 'Cash' }), true),
        announcement('Stocks picked by people', 'peaks', goTo('Strategy', { strategyKey: 'corestone' })),
        announcement('Save for your retirement', 'horizon', custom('NAVIGATE_RETIREMENT_START')),
        {
          __typename: 'ActionHomeScreenCarouselItem' as const,
          title: nextStep(hasAccount).text,
          icon: image(pictureOf.glyph('arrow-right'), { width: 24, height: 24 }),
          action: nextStep(hasAccount).action,
        },
      ],
      popularInvestments: [
        {
          popularInvestmentKey: 'yieldbox',
          title: 'Yieldbox',
          description: 'A good rate for your cash',
          background: inBothThemes(pictureOf.photo('coins')),
        },
        {
          popularInvestmentKey: 'managed_stocks',
          title: 'Managed stocks',
          description: 'Companies picked by our team',
          background: inBothThemes(pictureOf.photo('peaks')),
        },
        {
          popularInvestmentKey: 'index_investing',
          title: 'Index investing',
          description: 'The whole market at a low cost',
          background: inBothThemes(pictureOf.photo('rings')),
        },
      ],
      primaryAction: nextStep(hasAccount),
    },
  },
});

const assetClasses = () => ({
  __typename: 'UiHomeScreenAssetClasses' as const,
  sectionId: 'asset-classes',
  data: {
    v1: {
      title: 'Explore by asset class',
      assetClasses: assetTypes.map(({ key, name, iconBackground }) => ({
        title: name,
        subtitle: key === 'Cash' ? 'Earns every day' : null,
        strategiesCount: strategies.filter(({ assetType }) => assetType === key).length,
        action: goTo('AssetClass', { assetType: key }),
        // Light in both modes: the text on it is dark.
        ui: {
          gradient: gradient([`${iconBackground}59`, iconBackground], [iconBackground, iconBackground], 160),
        },
      })),
    },
  },
});

const partners = (hasAccount: boolean) => ({
  __typename: 'UiHomeScreenPartners' as const,
  sectionId: 'partners',
  data: {
    v1: {
      title: 'Partners',
      subtitle: 'Portfolios by specialists we trust.',
      carouselItems: [
        announcement('Harbor Row', 'harbour', goTo('Strategy', { strategyKey: 'steadyline' })),
        announcement('Grovehouse', 'houses', goTo('Strategy', { strategyKey: 'grovehouse' })),
      ],
      action: nextStep(hasAccount),
    },
  },
});

const questions = () => ({
  __typename: 'UiHomeScreenFAQ' as const,
  sectionId: 'questions',
  data: {
    v1: {
      title: 'Questions',
      subtitle: 'Answers to what people ask first',
      icon: glyphIcon('question'),
      faqItems: faqItems(),
      action: { text: 'Talk to us', action: custom('OPEN_CRM_CHAT', { startNewChat: true }) },
    },
  },
});

/** The server-driven home of somebody who has no account, or none with money in it. */
export const newInvestorSections = (hasAccount: boolean) => [
  header(hasAccount),
  assetClasses(),
  partners(hasAccount),
  questions(),
];

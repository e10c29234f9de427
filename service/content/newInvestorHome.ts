import type { MotifName } from '../pictures/photo.ts';
import { custom, glyphIcon, goTo, gradient, image, inBothThemes, openDrawer, pictureOf } from '../ui.ts';
import { assetTypes, listedStrategies } from '../world/catalogue.ts';
import { faqItems } from './questions.ts';

type NextStep = 'open' | 'open-again' | 'fund';

/** Same label for the next step on all pages. */
const nextStep = (step: NextStep) => ({
  text: step === 'fund' ? 'Fund your account' : 'Open your account',
  action: step === 'open-again' ? goTo('OnboardAccountType') : custom('CONTINUE_ONBOARDING'),
});

const announcement = (title: string, photo: MotifName, action: object, isNew = false) => ({
  __typename: 'AnnouncementHomeScreenCarouselItem' as const,
  title,
  backgroundImage: image(pictureOf.photo(photo)),
  backgroundOverlay: true,
  action,
  isNew,
});

const aboutCheckup = openDrawer('portfolio-checkup/info', {
  title: 'A checkup of your portfolio',
  copy: 'We compare what you hold with what suits your plans, and tell what we would change. Nothing moves without you.',
  dismissCta: { text: 'Continue' },
});

const notSuitable = openDrawer('onboarding/ark-not-eligible', {
  title: 'Not for everybody yet',
  content:
    'Private companies are open to you once you have an account and have told us about your plans and your means.',
  analyticsEvent: 'ark-not-eligible-viewed',
});

/** Link into the guided tour. */
const chapter = (chapterName: string, title: string, photo: MotifName) => ({
  __typename: 'CrashCourseHomeScreenCarouselItem' as const,
  chapterName,
  title,
  backgroundImage: image(pictureOf.photo(photo)),
  backgroundOverlay: true,
});

const header = (step: NextStep) => ({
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
        announcement('Explore our strategies', 'rings', goTo('ExploreStrategies')),
        announcement('What a checkup tells', 'steps', aboutCheckup),
        // The first account is always an individual one.
        ...(step === 'open'
          ? []
          : [announcement('Save for your retirement', 'horizon', custom('NAVIGATE_RETIREMENT_START'))]),
        {
          __typename: 'ActionHomeScreenCarouselItem' as const,
          title: nextStep(step).text,
          icon: image(pictureOf.glyph('arrow-right'), { width: 24, height: 24 }),
          action: nextStep(step).action,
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
      primaryAction: nextStep(step),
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
        strategiesCount: listedStrategies.filter(({ assetType }) => assetType === key).length,
        action: goTo('AssetClass', { assetType: key }),
        // The text is dark in both modes. In dark mode the background is dimmed only as far as the text stays readable.
        ui: {
          gradient: gradient(
            [`${iconBackground}59`, iconBackground],
            [`${iconBackground}A6`, `${iconBackground}D9`],
            160,
          ),
        },
      })),
    },
  },
});

const partners = (step: NextStep) => ({
  __typename: 'UiHomeScreenPartners' as const,
  sectionId: 'partners',
  data: {
    v1: {
      title: 'Partners',
      subtitle: 'Portfolios by specialists we trust.',
      carouselItems: [
        announcement('Harbor Row Ventures', 'sprouts', notSuitable),
        announcement('Harbor Row', 'harbour', goTo('Strategy', { strategyKey: 'steadyline' })),
        announcement('Grovehouse', 'houses', goTo('Strategy', { strategyKey: 'grovehouse' })),
      ],
      action: nextStep(step),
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

/** Home sections for investors without an account, or without money in it. */
export const newInvestorSections = (step: NextStep) => [header(step), assetClasses(), partners(step), questions()];

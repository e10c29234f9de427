import { custom, glyphIcon, goTo, gradient, image, openText, pictureOf } from '../ui.ts';
import { assetTypes, strategies } from '../world/catalogue.ts';
import { questionsAbout } from './questions.ts';

const continueOnboarding = { text: 'Open your account', action: custom('CONTINUE_ONBOARDING') };

const photos = (name: string) => {
  const uri = pictureOf.photo(name);
  return { light: uri, dark: uri };
};

export const faqItems = () => questionsAbout().map(([title, answer]) => ({ title, action: openText(answer) }));

const header = {
  __typename: 'UiHomeScreenHeader',
  sectionId: 'header',
  data: {
    v2: {
      title: 'Welcome to Velor',
      subtitle: 'A few steps and your money can start working.',
      carouselItems: [
        {
          __typename: 'CrashCourseHomeScreenCarouselItem',
          chapterName: 'welcome',
          title: 'How Velor invests',
          backgroundImage: image(pictureOf.photo('tour-welcome')),
          backgroundOverlay: true,
        },
        {
          __typename: 'AnnouncementHomeScreenCarouselItem',
          title: 'Cash that earns every day',
          backgroundImage: image(pictureOf.photo('cash-announcement')),
          backgroundOverlay: true,
          action: goTo('AssetClass', { assetType: 'Cash' }),
          isNew: true,
        },
        {
          __typename: 'ActionHomeScreenCarouselItem',
          title: 'Open your account',
          icon: image(pictureOf.glyph('arrow-right'), { width: 24, height: 24 }),
          action: continueOnboarding.action,
        },
      ],
      popularInvestments: [
        {
          popularInvestmentKey: 'yieldbox',
          title: 'Yieldbox',
          description: 'A good rate for your cash',
          background: photos('popular-cash'),
        },
        {
          popularInvestmentKey: 'managed_stocks',
          title: 'Managed stocks',
          description: 'Companies picked by our team',
          background: photos('popular-stocks'),
        },
        {
          popularInvestmentKey: 'index_investing',
          title: 'Index investing',
          description: 'The whole market at a low cost',
          background: photos('popular-index'),
        },
      ],
      primaryAction: continueOnboarding,
    },
  },
};

const assetClasses = () => ({
  __typename: 'UiHomeScreenAssetClasses',
  sectionId: 'asset-classes',
  data: {
    v1: {
      title: 'Explore by asset class',
      assetClasses: assetTypes.map(({ key, name, iconBackground, colour }) => ({
        title: name,
        subtitle: key === 'Cash' ? 'Earns every day' : null,
        strategiesCount: strategies.filter(({ assetType }) => assetType === key).length,
        action: goTo('AssetClass', { assetType: key }),
        ui: { gradient: gradient(['#FFFFFF', iconBackground], ['#282828', colour], 160) },
      })),
    },
  },
});

const partners = {
  __typename: 'UiHomeScreenPartners',
  sectionId: 'partners',
  data: {
    v1: {
      title: 'Partners',
      subtitle: 'Portfolios by specialists we trust.',
      carouselItems: [
        ['Harbor Row', 'steadyline', 'partner-harbor'],
        ['Grovehouse', 'grovehouse', 'partner-grove'],
      ].map(([title, strategyKey, photo]) => ({
        __typename: 'AnnouncementHomeScreenCarouselItem',
        title,
        backgroundImage: image(pictureOf.photo(photo!)),
        backgroundOverlay: true,
        action: goTo('Strategy', { strategyKey }),
        isNew: false,
      })),
      action: continueOnboarding,
    },
  },
};

const questions = () => ({
  __typename: 'UiHomeScreenFAQ',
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

/** The server-driven home of somebody without an account. */
export const newInvestorSections = () => [header, assetClasses(), partners, questions()];

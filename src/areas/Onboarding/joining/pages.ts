import { lazyScreen } from '../../../navigation/lazyScreen';

const initialFunding = () => import('./funding/InitialFunding');

/** Pages of the newer onboarding: the service's chapters and the questions around them. */
export const pages = {
  PhoneNumberEntry: lazyScreen(() => import('./PhoneNumberEntry'), 'PhoneNumberEntry'),
  PhoneNumberVerification: lazyScreen(() => import('./PhoneNumberVerification'), 'PhoneNumberVerification'),
  RegisterBirthday: lazyScreen(() => import('./RegisterBirthday'), 'RegisterBirthday'),
  PushNotifications: lazyScreen(() => import('./PushNotificationsScreen'), 'PushNotificationsScreen'),
  OnboardingChapterIntro: lazyScreen(() => import('./chapter/ChapterIntro'), 'ChapterIntro'),
  OnboardingChapter: lazyScreen(() => import('./chapter/OnboardingChapterScreen'), 'OnboardingChapterScreen'),
  VerifyEmail: lazyScreen(() => import('./VerifyEmail'), 'VerifyEmail'),
  OnboardingInitialFunding: lazyScreen(initialFunding, 'OnboardingInitialFunding'),
  OnboardingInitialCashFunding: lazyScreen(initialFunding, 'OnboardingInitialCashFunding'),
  OnboardingInitialMenuFunding: lazyScreen(initialFunding, 'OnboardingInitialMenuFunding'),
  OnboardingInvest: lazyScreen(() => import('./funding/Invest'), 'Invest'),
  ExploreStrategies: lazyScreen(() => import('../../Offerings/shared/ExploreStrategies'), 'ExploreStrategies'),
};

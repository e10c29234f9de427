export const riskProfileScreens = ['RiskProfileEditField'] as const;

export const initialFundingScreens = [
  'OnboardingInitialFunding',
  'OnboardingInitialCashFunding',
  'OnboardingInitialMenuFunding',
] as const;

export const phoneScreens = ['PhoneNumberEntry', 'PhoneNumberVerification'] as const;

export const onboardV2Screens = [
  '__OnboardingChapter',
  'OnboardingChapter',
  ...phoneScreens,
  'RegisterBirthday',
  'PushNotifications',
  'VerifyEmail',
  ...initialFundingScreens,
  'ExploreStrategies',
  'OnboardingInvest',
] as const;

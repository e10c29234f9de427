export const riskProfileScreens = ['RiskProfileEditField'] as const;

export const initialFundingScreens = [
  'OnboardingInitialFunding',
  'OnboardingInitialCashFunding',
  'OnboardingInitialMenuFunding',
] as const;

export const onboardV2Screens = [
  '__OnboardingChapter',
  'OnboardingChapter',
  'PhoneNumberEntry',
  'PhoneNumberVerification',
  'RegisterBirthday',
  'PushNotifications',
  'VerifyEmail',
  ...initialFundingScreens,
  'ExploreStrategies',
  'OnboardingInvest',
] as const;

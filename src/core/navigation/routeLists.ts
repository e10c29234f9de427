export const contentViewScreens = ['Content/MivoQuestionViewer'] as const;

export const contentScreens = [
  ...contentViewScreens,
  'Content/MivoFeed',
  'Content/MivoQuestionViewer',
  'Content/UniversalContent',
  'Content/News',
  'Content/PortfolioUpdates',
] as const;

export const loginScreens = [
  'Welcome',
  'Login',
  'SignupEmail',
  'RegisterName',
  'ForgotPassword',
  'ResetPassword',
  'Login/IntroTour',
  'SignupEmailV2',
  'RegisterNameV2',
  'Login/VerifyMFA',
  'OurPromise',
] as const;

/** Routes on which the investor unlocks the app. */
export const lockScreens = ['CheckPin', 'BiometricsFailed'];

/** No modal opens above these routes: it opens above the home or welcome page instead. */
export const HIDE_MODAL_ROUTES = ['CheckPin', 'Splash'];

/** Always pushed as a new page: going back to an open one would close everything above it, such as a deposit. */
export const stackedScreens = ['Holding'];

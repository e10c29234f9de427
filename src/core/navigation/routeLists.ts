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

/** Where the app asks who is holding the phone. */
export const lockScreens = ['CheckPin', 'BiometricsFailed'];

/** Nothing is opened on top of these: a modal first goes to the home or the welcome page. */
export const HIDE_MODAL_ROUTES = ['CheckPin', 'Splash'];

/** They always open above the page in front: going back to one further down would close a deposit that lies above it. */
export const stackedScreens = ['Holding'];

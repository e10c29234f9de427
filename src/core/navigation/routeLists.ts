export const contentViewScreens = ['Content/MivoQuestionViewer'];

export const contentScreens = [
  ...contentViewScreens,
  'Content/MivoFeed',
  'Content/MivoQuestionViewer',
  'Content/UniversalContent',
  'Content/News',
  'Content/PortfolioUpdates',
];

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
];

/** Where the app asks who is holding the phone. */
export const lockScreens = ['CheckPin', 'BiometricsFailed'];

/** Nothing is opened on top of these: a modal first goes to the home or the welcome page. */
export const HIDE_MODAL_ROUTES = ['CheckPin', 'Splash'];

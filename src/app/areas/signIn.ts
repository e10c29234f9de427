import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

const loginScreens = [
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

export const signIn: Feature = {
  routes: {
    main: notBuiltPages(['CheckPin', 'BiometricsFailed']),
    signedOut: notBuiltPages(loginScreens),
    account: notBuiltPages(['CreatePin', 'ConfirmPin']),
  },
  routeNames: { elsewhere: loginScreens },
};

import { lazyScreen } from '../../../navigation/lazyScreen';

export const pages = {
  VerifyPhone: lazyScreen(() => import('./VerifyPhone'), 'VerifyPhone'),
  VerifyPhoneCode: lazyScreen(() => import('./VerifyPhoneCode'), 'VerifyPhoneCode'),
};

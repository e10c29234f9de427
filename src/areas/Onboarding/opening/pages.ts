import { lazyScreen } from '../../../navigation/lazyScreen';
import onboardScreenComponents from './onboardScreenComponents';

/** All pages of opening an account. */
export const pages = {
  ...onboardScreenComponents,
  LegalAgreements: onboardScreenComponents.OnboardLegalAgreements,
  VerifyPhone: lazyScreen(() => import('../phone/VerifyPhone'), 'VerifyPhone'),
  VerifyPhoneCode: lazyScreen(() => import('../phone/VerifyPhoneCode'), 'VerifyPhoneCode'),
  AccountRequestSummary: lazyScreen(() => import('../corrections/AccountRequestSummary'), 'AccountRequestSummary'),
  AccountRequestIssue: lazyScreen(() => import('../corrections/AccountRequestIssue'), 'AccountRequestIssue'),
};

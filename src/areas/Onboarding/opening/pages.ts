import { lazyScreen } from '../../../navigation/lazyScreen';

const singleQuestions = () => import('./SingleQuestions');
const disclosures = () => import('./Disclosures');
const disclosureDetails = () => import('./DisclosureDetails');
const LegalAgreements = lazyScreen(() => import('./LegalAgreements'), 'LegalAgreements');

/** All pages of opening an account, each loaded when it is opened. */
export const pages = {
  LegalAgreements,
  OnboardAccountType: lazyScreen(() => import('./AccountTypeScreen'), 'AccountTypeScreen'),
  OnboardIRAType: lazyScreen(() => import('./AccountTypeIRA'), 'AccountTypeIRA'),
  OnboardLegalAgreements: LegalAgreements,
  OnboardAutopopulate: lazyScreen(() => import('./OnboardAutopopulate'), 'OnboardAutopopulate'),
  OnboardCitizenship: lazyScreen(singleQuestions, 'CitizenshipQuestion'),
  OnboardVisaType: lazyScreen(singleQuestions, 'VisaType'),
  OnboardVisaExpiry: lazyScreen(() => import('./VisaExpiry'), 'VisaExpiry'),
  OnboardCitizenshipCountry: lazyScreen(() => import('./CitizenshipCountry'), 'CitizenshipCountry'),
  OnboardCitizenshipFailure: lazyScreen(() => import('./CitizenshipFailure'), 'CitizenshipFailure'),
  OnboardEmployment: lazyScreen(singleQuestions, 'EmploymentStatusQuestion'),
  OnboardEmploymentDetail: lazyScreen(() => import('./EmploymentDetails'), 'EmploymentDetail'),
  Address: lazyScreen(() => import('../address/Address'), 'Address'),
  AddressConfirm: lazyScreen(() => import('../address/AddressConfirm'), 'AddressConfirm'),
  AddressReConfirm: lazyScreen(() => import('../address/AddressReConfirm'), 'AddressReConfirm'),
  OnboardDisclosures: lazyScreen(disclosures, 'CombinedDisclosures'),
  OnboardControl: lazyScreen(disclosures, 'ControlPersonQuestion'),
  OnboardControlDetail: lazyScreen(disclosureDetails, 'ControlPersonDetail'),
  OnboardFirm: lazyScreen(disclosures, 'FirmAffiliationQuestion'),
  OnboardFirmDetail: lazyScreen(disclosureDetails, 'FirmDetail'),
  OnboardPolitical: lazyScreen(disclosures, 'PoliticalQuestion'),
  OnboardPoliticalDetail: lazyScreen(disclosureDetails, 'PoliticalExposureDetail'),
  OnboardSSNDetail: lazyScreen(() => import('./SSN'), 'SSNDetail'),
  OnboardSSN: lazyScreen(() => import('./SSN'), 'SSN'),
  OnboardDOB: lazyScreen(() => import('./DOB'), 'DOB'),
  OnboardConfirmPII: lazyScreen(() => import('./ConfirmPII'), 'ConfirmPII'),
  OnboardEmploymentDetails: lazyScreen(() => import('./EmploymentDetails'), 'EmploymentDetails'),
  OnboardCitizenshipDetails: lazyScreen(() => import('./CitizenshipDetails'), 'CitizenshipDetails'),
  OnboardIdentityDetails: lazyScreen(() => import('./IdentityDetails'), 'IdentityDetails'),
  OnboardGoalRetirementAge: lazyScreen(singleQuestions, 'GoalRetirementAge'),
  VerifyPhone: lazyScreen(() => import('../phone/VerifyPhone'), 'VerifyPhone'),
  VerifyPhoneCode: lazyScreen(() => import('../phone/VerifyPhoneCode'), 'VerifyPhoneCode'),
  AccountRequestSummary: lazyScreen(() => import('../corrections/AccountRequestSummary'), 'AccountRequestSummary'),
  AccountRequestIssue: lazyScreen(() => import('../corrections/AccountRequestIssue'), 'AccountRequestIssue'),
};

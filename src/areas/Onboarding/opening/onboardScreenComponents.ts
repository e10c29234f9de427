import { lazyScreen } from '../../../navigation/lazyScreen';
import { pages as addressPages } from '../address/pages';

const disclosures = () => import('./Disclosures');
const disclosureDetails = () => import('./DisclosureDetails');

/** Pages of an application for an account, each loaded when it is opened. */
const onboardScreenComponents = {
  OnboardAccountType: lazyScreen(() => import('./AccountTypeScreen'), 'AccountTypeScreen'),
  OnboardIRAType: lazyScreen(() => import('./AccountTypeIRA'), 'AccountTypeIRA'),
  OnboardLegalAgreements: lazyScreen(() => import('./LegalAgreements'), 'LegalAgreements'),
  OnboardAutopopulate: lazyScreen(() => import('./OnboardAutopopulate'), 'OnboardAutopopulate'),
  OnboardCitizenship: lazyScreen(() => import('./Citizenship'), 'Citizenship'),
  OnboardVisaType: lazyScreen(() => import('./VisaType'), 'VisaType'),
  OnboardVisaExpiry: lazyScreen(() => import('./VisaExpiry'), 'VisaExpiry'),
  OnboardCitizenshipCountry: lazyScreen(() => import('./CitizenshipCountry'), 'CitizenshipCountry'),
  OnboardCitizenshipFailure: lazyScreen(() => import('./CitizenshipFailure'), 'CitizenshipFailure'),
  OnboardEmployment: lazyScreen(() => import('./EmploymentStatus'), 'EmploymentStatus'),
  OnboardEmploymentDetail: lazyScreen(() => import('./EmploymentDetails'), 'EmploymentDetail'),
  ...addressPages,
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
  OnboardGoalRetirementAge: lazyScreen(() => import('./GoalRetirementAge'), 'GoalRetirementAge'),
};

export default onboardScreenComponents;

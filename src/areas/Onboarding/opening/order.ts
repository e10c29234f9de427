import type { Answers, OpenAccountState, openAccountScreens } from './openAccountState';

/** Question page, or one of the two steps that have several pages. */
export type Step = (typeof openAccountScreens)[number] | 'addressStep' | 'phoneStep';

const fixedOrder: { [Route in string]?: (answers: Answers) => Step } = {
  OnboardAccountType: ({ accountType }) => (accountType === 'ira' ? 'OnboardIRAType' : 'OnboardLegalAgreements'),
  OnboardIRAType: () => 'OnboardLegalAgreements',
  OnboardLegalAgreements: () => 'OnboardAutopopulate',
  OnboardAutopopulate: () => 'OnboardCitizenshipDetails',
  OnboardCitizenshipDetails: () => 'OnboardEmploymentDetails',
  OnboardEmploymentDetails: () => 'addressStep',
  OnboardIdentityDetails: () => 'OnboardConfirmPII',
};

const disclosureOrder: typeof fixedOrder = {
  OnboardDisclosures: ({ requiredDisclosures: { skip } }) => (skip ? 'OnboardIdentityDetails' : 'OnboardControl'),
  OnboardControl: ({ requiredDisclosures: { control } }) => (control ? 'OnboardControlDetail' : 'OnboardFirm'),
  OnboardControlDetail: () => 'OnboardFirm',
  OnboardFirm: ({ requiredDisclosures: { firm } }) => (firm ? 'OnboardFirmDetail' : 'OnboardPolitical'),
  OnboardFirmDetail: () => 'OnboardPolitical',
  OnboardPolitical: ({ requiredDisclosures: { political } }) =>
    political ? 'OnboardPoliticalDetail' : 'OnboardIdentityDetails',
  OnboardPoliticalDetail: () => 'OnboardIdentityDetails',
};

/** Next step while all questions are answered for the first time. */
export const getStepInOrder = (answers: Answers, route: string): Step =>
  (disclosureOrder[route] ?? fixedOrder[route])?.(answers) ?? 'OnboardAccountType';

const needsCitizenshipDetails = ({ citizenship: record }: Answers) => {
  if (record.citizenship === 'greencard') return !record.citizenshipCountry || !record.birthCountry;
  if (record.citizenship === 'visa') return !record.visaType || !record.visaExpiry;
  return !record.citizenship;
};

const needsEmploymentDetails = ({ employmentStatus, employerInfo }: Answers) =>
  employmentStatus === 'employed' ? !employerInfo?.jobTitle || !employerInfo.employerName : !employmentStatus;

/** First unanswered question, or the summary. */
export const getFirstMissing = (answers: Answers): Step => {
  const { requiredDisclosures, disclosures } = answers;
  if (needsCitizenshipDetails(answers)) return 'OnboardCitizenshipDetails';
  if (needsEmploymentDetails(answers)) return 'OnboardEmploymentDetails';
  if (!answers.address) return 'addressStep';
  if (!answers.phone) return 'phoneStep';
  // A "Yes" that was never explained is asked again: it may have been a mistake.
  if (requiredDisclosures.control && !disclosures?.controlPerson) return 'OnboardControl';
  if (requiredDisclosures.firm && !disclosures?.firmAffiliation) return 'OnboardFirm';
  if (requiredDisclosures.political && !disclosures?.politicalExposure) return 'OnboardPolitical';
  if (!answers.ssn || !answers.birthday) return 'OnboardIdentityDetails';
  return 'OnboardConfirmPII';
};

/** Next step after an answer. */
export const getNextStep = (state: OpenAccountState, route: string): Step => {
  if (route === 'OnboardLegalAgreements') {
    const isFilledIn = state.isFetchingAutopopulate || state.hasAutopopulated;
    return isFilledIn ? 'OnboardAutopopulate' : 'OnboardCitizenshipDetails';
  }
  const step = getStepInOrder(state, route);
  // A "Yes" always needs its details, even if all other questions are answered.
  if (disclosureOrder[route]) return step === 'OnboardIdentityDetails' ? getFirstMissing(state) : step;
  const returnsToMissing = (state.reachedConfirmationScreen || state.hasAutopopulated) && !state.isConfirmed;
  return returnsToMissing ? getFirstMissing(state) : step;
};

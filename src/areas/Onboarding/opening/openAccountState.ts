import type { AccountType } from '../../../core/accounts/records';
import { reducerOf, type SliceNames } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { RecordAction } from '../../../core/store/types';
import type { AddressFields } from '../../../core/validation/useAddress';
import { addressScreens } from '../address/addressState';

export const openAccountScreens = [
  'OnboardAccountType',
  ...addressScreens,
  'OnboardAutopopulate',
  'OnboardCitizenship',
  'OnboardCitizenshipCountry',
  'OnboardCitizenshipFailure',
  'OnboardConfirmPII',
  'OnboardControl',
  'OnboardControlDetail',
  'OnboardDisclosures',
  'OnboardDOB',
  'OnboardEmployment',
  'OnboardEmploymentDetail',
  'OnboardFirm',
  'OnboardFirmDetail',
  'OnboardIRAType',
  'OnboardLegalAgreements',
  'OnboardPolitical',
  'OnboardPoliticalDetail',
  'OnboardSSN',
  'OnboardSSNDetail',
  'OnboardVisaExpiry',
  'OnboardVisaType',
  'OnboardCitizenshipDetails',
  'OnboardEmploymentDetails',
  'OnboardIdentityDetails',
  'OnboardGoalRetirementAge',
] as const;

/** "ira" is a retirement account whose kind is not chosen yet. */
export type OpenableType = AccountType | 'ira';

/** Two-letter code and English name. */
export type Country = { cca2: string; name: string };

export type CitizenshipStatus = 'citizen' | 'greencard' | 'visa' | 'other';

export type Citizenship = {
  citizenship: CitizenshipStatus | '';
  birthCountry: Country | null;
  citizenshipCountry: Country | null;
  visaType: string | null;
  /** YYYY-MM-DD, like all dates of an application. */
  visaExpiry: string | null;
};

export type EmploymentStatus = 'employed' | 'student' | 'unemployed' | 'retired';

export type EmployerInfo = { jobTitle: string; employerName: string };

/** True for each "Yes". `skip` is true when all three were declined together. */
export type RequiredDisclosures = Record<'control' | 'firm' | 'political' | 'skip', boolean>;

export type Disclosures = {
  controlPerson?: { companySymbols: string[] };
  firmAffiliation?: { name: string };
  politicalExposure?: { organization: string; family: string[] };
};

export type Answers = {
  address: AddressFields | null;
  accountType: OpenableType | '';
  birthday: string;
  citizenship: Citizenship;
  employmentStatus: EmploymentStatus | '';
  employerInfo: EmployerInfo | null;
  requiredDisclosures: RequiredDisclosures;
  disclosures?: Disclosures;
  phone: string;
  ssn: string;
  goalRetirementAge: string | null;
};

type UnansweredApplication = {
  accountType: OpenableType | null;
  /** Ids of the accounts that existed before. */
  accountsBefore: string[];
  /** Its account was found, and `account/created` was sent. */
  isAnnounced?: boolean;
};

export type OpenAccountState = FlowState &
  Answers & {
    /** Answers were filled in from an earlier application. */
    hasAutopopulated: boolean;
    isFetchingAutopopulate: boolean;
    reachedConfirmationScreen: boolean;
    isProfileSubmitInFlight: boolean;
    /** The account exists. */
    isConfirmed: boolean;
    /** Last application whose response was lost. Kept for the next application, unlike the answers. */
    unanswered: UnansweredApplication | null;
  };

declare module '../../../core/store/types' {
  interface StoreState {
    openAccount: OpenAccountState;
  }
}

const noCitizenship: Citizenship = {
  citizenship: '',
  birthCountry: null,
  citizenshipCountry: null,
  visaType: null,
  visaExpiry: null,
};

export const openAccountInitialState: OpenAccountState = {
  ...flowInitialState,
  address: null,
  accountType: '',
  birthday: '',
  citizenship: noCitizenship,
  employmentStatus: '',
  employerInfo: null,
  hasAutopopulated: false,
  isConfirmed: false,
  isFetchingAutopopulate: false,
  requiredDisclosures: { control: false, political: false, firm: false, skip: false },
  phone: '',
  ssn: '',
  reachedConfirmationScreen: false,
  isProfileSubmitInFlight: false,
  goalRetirementAge: null,
  unanswered: null,
};

export const names: SliceNames = [
  'openAccount',
  'SET_OPEN_ACCOUNT_STATE',
  'RESET_OPEN_ACCOUNT_STATE',
  'SET_OPEN_ACCOUNT_NETWORK',
];

type FieldAction<Of> = { [Field in keyof Of]-?: { field: Field; value: Of[Field] } }[keyof Of];

type OpenAccountAction =
  | { type: 'INITIALIZE_CITIZENSHIP_STATE'; value: Citizenship['citizenship'] }
  | ({ type: 'SET_CITIZENSHIP_ACCOUNT_STATE' } & FieldAction<Citizenship>)
  | ({ type: 'SET_DISCLOSURE_STATE' } & FieldAction<Disclosures>)
  | ({ type: 'SET_REQUIRED_DISCLOSURE' } & FieldAction<RequiredDisclosures>)
  | { type: 'SET_AUTOPOPULATE_INFO'; autopopulateInfo: Partial<Answers>; hasAutopopulated: boolean }
  | { type: 'CONFIRM_DETAILS' };

/** Type-checks the actions of this slice. */
export const openAccountAction = (action: OpenAccountAction) => action;

export const confirmAccountDetails = openAccountAction({ type: 'CONFIRM_DETAILS' });

const reduceAnswers = (state: OpenAccountState, action: OpenAccountAction): OpenAccountState | undefined => {
  switch (action.type) {
    case 'INITIALIZE_CITIZENSHIP_STATE':
      return { ...state, citizenship: { ...noCitizenship, citizenship: action.value } };
    case 'SET_CITIZENSHIP_ACCOUNT_STATE':
      return { ...state, citizenship: { ...state.citizenship, [action.field]: action.value } };
    case 'SET_DISCLOSURE_STATE':
      return { ...state, disclosures: { ...state.disclosures, [action.field]: action.value } };
    case 'SET_REQUIRED_DISCLOSURE':
      return { ...state, requiredDisclosures: { ...state.requiredDisclosures, [action.field]: action.value } };
    case 'SET_AUTOPOPULATE_INFO':
      return { ...state, ...action.autopopulateInfo, hasAutopopulated: action.hasAutopopulated };
    case 'CONFIRM_DETAILS':
      return { ...state, isConfirmed: true };
    default:
      return undefined;
  }
};

const reduceFields = reducerOf(names, openAccountInitialState);

export const reducer = (state = openAccountInitialState, action: RecordAction): OpenAccountState =>
  reduceAnswers(state, action as OpenAccountAction) ?? reduceFields(state, action);

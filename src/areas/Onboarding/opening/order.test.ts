import type { StoreAction } from '../../../core/store/types';
import { addressFlow } from '../address/address';
import { phoneVerification } from '../phone/phoneVerification';
import { unitedStates } from './countries';
import { openAccount } from './openAccount';
import { type Citizenship, openAccountAction, openAccountInitialState } from './openAccountState';
import { getNextStep } from './order';
import { startOpening } from './testing';

jest.mock('../../../platform/errorReporter');

/** Random numbers that are the same in each run. */
const createRandom = (seed: number) => {
  let state = seed + 1;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % sides;
  };
};

const france = { cca2: 'FR', name: 'France' };
const statuses: Citizenship[] = [
  { citizenship: 'citizen', citizenshipCountry: null, birthCountry: null, visaType: null, visaExpiry: null },
  { citizenship: 'greencard', citizenshipCountry: france, birthCountry: france, visaType: null, visaExpiry: null },
  {
    citizenship: 'visa',
    citizenshipCountry: france,
    birthCountry: unitedStates,
    visaType: 'O1',
    visaExpiry: '2090-01-02',
  },
];

/** Answers at random, goes back at times, and remembers the last answers. */
const answerAtRandom = (seed: number) => {
  const random = createRandom(seed);
  const { dispatch, getState, page } = startOpening();
  const lastAnswers: Record<string, unknown> = {};
  const detail: Record<string, unknown> = {};
  const answer = <T>(what: string, value: T) => (lastAnswers[what] = value) as T;
  const text = () => `text ${random(1000)}`;

  const decline = () => {
    for (const question of Object.keys(detail)) delete detail[question];
    return openAccount.declineDisclosures();
  };
  const yesOrNo = (question: string, createAnswer: (applies: boolean) => StoreAction) => {
    const applies = random(2) === 1;
    if (!applies) delete detail[question];
    return createAnswer(applies);
  };
  const setPhone = (): StoreAction => {
    dispatch(phoneVerification.setState('phoneNumber', answer('phone', `555${random(1e7)}`)));
    return phoneVerification.next();
  };
  const answers: Record<string, () => StoreAction> = {
    OnboardCitizenshipDetails: () => openAccount.setEntireCitizenship(answer('citizenship', statuses[random(3)]!)),
    OnboardCitizenship: () => {
      const { citizenship } = statuses[random(3)]!;
      answer('citizenship', { ...statuses[0]!, citizenship });
      return openAccount.setCitizenship(citizenship);
    },
    OnboardEmploymentDetails: () =>
      random(2)
        ? openAccount.setEmploymentDetails('employed', answer('employer', { jobTitle: text(), employerName: text() }))
        : openAccount.setEmploymentDetails('retired', answer('employer', null)),
    Address: () => addressFlow.next(),
    AddressConfirm: () => {
      dispatch(
        addressFlow.setAddress(answer('address', { line1: text(), line2: '', city: 'A', state: 'OR', zipCode: '1' })),
      );
      return addressFlow.next();
    },
    VerifyPhone: () => phoneVerification.go('VerifyPhoneCode'),
    VerifyPhoneCode: setPhone,
    OnboardDisclosures: () => (random(3) ? openAccount.askDisclosures() : decline()),
    OnboardControl: () => yesOrNo('controlPerson', (applies) => openAccount.setControlPerson(applies)),
    OnboardFirm: () => yesOrNo('firmAffiliation', (applies) => openAccount.setFirmAffiliation(applies)),
    OnboardPolitical: () => yesOrNo('politicalExposure', (applies) => openAccount.setPoliticalExposure(applies)),
    OnboardControlDetail: () =>
      openAccount.setControlPersonDetail((detail.controlPerson = { companySymbols: [text()] })),
    OnboardFirmDetail: () => openAccount.setFirmAffiliationDetail((detail.firmAffiliation = { name: text() })),
    OnboardPoliticalDetail: () =>
      openAccount.setPoliticalExposureDetail((detail.politicalExposure = { organization: text(), family: [] })),
    OnboardIdentityDetails: () =>
      openAccount.setIdentityDetails(
        answer('ssn', text()),
        answer('birthday', '1990-01-31'),
        lastAnswers.phone as string,
      ),
    OnboardSSN: () => openAccount.setSSN(answer('ssn', text())),
  };
  const edits = [
    () => openAccount.editField('ssn'),
    () => openAccount.editField('citizenship'),
    () => openAccount.editCitizenshipField('visaType'),
  ];

  dispatch(openAccount.setState('accountType', 'individual'));
  if (seed % 2) {
    const known = { citizenship: 'citizen', employmentStatus: 'retired', phone: '5551112222' } as const;
    const home = { line1: '1 Main Street', line2: '', city: 'Salem', state: 'OR', zipCode: '97301' };
    const autopopulateInfo = openAccount.getInputsFromProfile({ ...known, address: home }, getState());
    dispatch(openAccountAction({ type: 'SET_AUTOPOPULATE_INFO', autopopulateInfo, hasAutopopulated: true }));
    Object.assign(lastAnswers, { citizenship: statuses[0], employer: null, address: home, phone: known.phone });
  }
  dispatch(openAccount.go('OnboardCitizenshipDetails'));

  let confirmations = 0;
  const check = () => {
    confirmations += 1;
    dispatch(openAccount.setReachedConfirmationScreen(true));
    const { requiredDisclosures: required } = getState().openAccount;
    const profile = openAccount.getProfile(getState());
    const citizenship = lastAnswers.citizenship as Citizenship;
    expect(profile).toMatchObject({ ssn: lastAnswers.ssn, phone: lastAnswers.phone, address: lastAnswers.address });
    expect([profile.citizenship, profile.birthCountry, profile.visaType]).toEqual([
      citizenship.citizenship,
      citizenship.birthCountry?.cca2,
      citizenship.visaType ?? undefined,
    ]);
    expect(profile.employerInfo ?? null).toEqual(lastAnswers.employer);
    expect(profile.disclosures ?? {}).toEqual(detail);
    const yes = [required.control, required.firm, required.political].filter(Boolean);
    expect(yes).toHaveLength(Object.keys(detail).length);
  };

  for (let step = 0; step < 60; step++) {
    const current = page();
    if (current === 'OnboardConfirmPII') check();
    if (current === 'OnboardVisaType') dispatch(openAccount.next());
    else if (current === 'OnboardConfirmPII' && random(3) === 0) dispatch(edits[random(edits.length)]!());
    else if ((random(4) === 0 || current === 'OnboardConfirmPII') && getState().nav.routes.length > 2) {
      for (let back = random(6); back >= 0 && getState().nav.routes.length > 2; back--) {
        dispatch({ type: 'Navigation/BACK' });
      }
    } else if (current !== 'OnboardConfirmPII') dispatch(answers[current]!());
  }
  // Answers alone must lead to the end.
  for (let step = 0; page() !== 'OnboardConfirmPII'; step++) {
    expect(step).toBeLessThan(30);
    dispatch(page() === 'OnboardVisaType' ? openAccount.next() : answers[page()]!());
  }
  check();
  return confirmations;
};

test('an application sends the last answers, however often they were changed', () => {
  const seen = Array.from({ length: 400 }, (_, seed) => answerAtRandom(seed));
  expect(seen.reduce((sum, count) => sum + count, 0)).toBeGreaterThan(800);
});

test.each([
  ['OnboardAccountType', { accountType: 'ira' }, 'OnboardIRAType'],
  ['OnboardAccountType', { accountType: 'individual' }, 'OnboardLegalAgreements'],
  ['OnboardLegalAgreements', { reachedConfirmationScreen: true }, 'OnboardCitizenshipDetails'],
  ['OnboardLegalAgreements', { isFetchingAutopopulate: true }, 'OnboardAutopopulate'],
  ['OnboardEmploymentDetails', {}, 'addressStep'],
  [
    'OnboardControl',
    {
      reachedConfirmationScreen: true,
      requiredDisclosures: { control: true, firm: false, political: false, skip: false },
    },
    'OnboardControlDetail',
  ],
  ['OnboardDOB', { isConfirmed: true, reachedConfirmationScreen: true }, 'OnboardAccountType'],
  ['OnboardDOB', { reachedConfirmationScreen: true }, 'OnboardCitizenshipDetails'],
] as const)('after %s with %j comes %s', (route, answers, next) => {
  expect(getNextStep({ ...openAccountInitialState, ...answers }, route)).toBe(next);
});

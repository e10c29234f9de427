import { makeUser } from '../../../core/testing';
import type { OnboardingStateFragment } from '../../../graphql/generated/operations';
import { type Progress, nextStep } from './nextStep';

const complete = makeUser({ onboardingInfo: { phone: '5550100199', birthday: '01/02/1990' } });
const done: Progress = { isSplashDue: false, user: complete, isPushStepDue: false };

test.each<[string, Partial<Progress>, string]>([
  ['a splash comes before everything', { isSplashDue: true, user: null, isPushStepDue: true }, 'PostLoginSplash'],
  ['the user is not loaded', { user: null }, 'PhoneNumberEntry'],
  ['the phone comes before the birthday', { user: makeUser({ onboardingInfo: {} }) }, 'PhoneNumberEntry'],
  ['only the birthday is missing', { user: makeUser({ onboardingInfo: { phone: '5' } }) }, 'RegisterBirthday'],
  ['notifications were not answered', { isPushStepDue: true }, 'PushNotifications'],
])('%s', (_, changes, page) => {
  // The service's answer doesn't matter yet.
  expect(nextStep({ ...done, onboardingState: null, ...changes })).toEqual({ kind: 'page', page });
});

test('the service decides the next step only once all details are known', () => {
  expect(nextStep(done)).toBeUndefined();
});

const goTo = (screenId: string, params: unknown) =>
  ({ __typename: 'NavigateToScreenUiAction', destination: { screenId, params } }) as OnboardingStateFragment;

test.each([
  [
    goTo('InitialFunding', { accountId: 'A1', splash: { title: 'Open', subtitle: null } }),
    'OnboardingInitialFunding',
    { isFundingInSpecificStrategy: false, splash: { title: 'Open' } },
  ],
  [goTo('InitialCashFunding', { accountId: 'A1' }), 'OnboardingInitialCashFunding', { splash: undefined }],
  [
    goTo('InitialMenuFunding', { accountId: 'A1', velorMenuChoice: 'index-investing' }),
    'OnboardingInitialMenuFunding',
    { velorMenuChoice: 'index-investing' },
  ],
])('an open account leads to its first deposit: %j', (onboardingState, page, params) => {
  expect(nextStep({ ...done, onboardingState })).toMatchObject({ kind: 'funding', accountId: 'A1', page, params });
});

test.each([
  null,
  { __typename: 'DoNothingUiAction' } as OnboardingStateFragment,
  goTo('InitialFunding', null),
  goTo('InitialFunding', { splash: {} }),
  goTo('Settings', { accountId: 'A1' }),
])('an unknown step leads home: %j', (onboardingState) => {
  expect(nextStep({ ...done, onboardingState })).toEqual({ kind: 'home' });
});

import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { answer } from '../../../core/testing';
import { renderInFlow } from '../shared/testing';
import { InvestmentQuestionnaireForm } from './InvestmentQuestionnaireForm';
import { RiskProfile } from './RiskProfile';

jest.mock('../../../core/flags/reads', () => ({
  ...jest.requireActual('../../../core/flags/reads'),
  useFeatureFlag: () => true,
}));

const profile = {
  id: 'f1',
  type: 'financial',
  accountId: 'B1',
  netWorth: 'lt50K',
  income: 'lt25K',
  existingAssets: {},
};
const ben = { signedInAs: 'ben@example.com' };

test.each([
  ['questions', InvestmentQuestionnaireForm],
  ['profile', RiskProfile],
])('the %s can be retried when the profiles fail to load', async (_, Page) => {
  answer({});
  await renderInFlow(<Page />, {}, ben);
  expect(await screen.findByText('Try Again')).toBeOnTheScreen();
  const calls = answer({ 'GET /user/v2/profiles': { success: true, profiles: [profile] } });
  await userEvent.press(screen.getByText('Try Again'));
  await waitFor(() => expect(screen.queryByText('Try Again')).toBeNull());
  expect(calls).toHaveLength(1);
});

test.each([
  ['lt25K', 1],
  ['lt100K', 0],
])('with an income of %s the warning about suitability is shown %i times', async (income, times) => {
  answer({ 'GET /user/v2/profiles': { success: true, profiles: [{ ...profile, income }] } });
  await renderInFlow(<RiskProfile />, {}, ben);
  await screen.findByText('Confirm your Profile');
  expect(screen.queryAllByText(/may not be suitable/)).toHaveLength(times);
});

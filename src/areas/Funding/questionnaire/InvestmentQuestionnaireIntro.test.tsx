import { screen, userEvent } from '@testing-library/react-native';

import { renderInFlow } from '../shared/testing';
import { InvestmentQuestionnaireIntro } from './InvestmentQuestionnaireIntro';

test('investors who skipped the questions can come back and answer them', async () => {
  const { funding } = await renderInFlow(<InvestmentQuestionnaireIntro />, { flow: { forceRecurring: true } });
  await userEvent.press(await screen.findByText('Skip'));
  expect(funding().flow).toEqual({ forceRecurring: true, skipInvestmentQuestionnaire: true });
  await userEvent.press(await screen.findByText('Continue'));
  expect(funding().flow).toEqual({ forceRecurring: true, skipInvestmentQuestionnaire: false });
});

import { startAccountOpeningForOnboarding } from '../../../core/ports';
import { createCoreStore } from '../../../core/testing';
import { openNewAccount } from '../../Onboarding/shared/openNewAccount';
import { handleAccountSelection } from './placeholderAccounts';

jest.mock('../../Onboarding/shared/openNewAccount', () => ({ openNewAccount: jest.fn(() => () => undefined) }));

test('an account type on offer opens an account of that type', () => {
  const { dispatch } = createCoreStore();
  const startOpening = jest.fn(() => () => undefined);
  startAccountOpeningForOnboarding.fill(startOpening);
  const choose = jest.fn();
  for (const choice of ['new', 'new_ira', 'ira_roth', 'A1']) dispatch(handleAccountSelection(choice, choose));
  expect(startOpening.mock.calls).toEqual([[], ['ira']]);
  expect(jest.mocked(openNewAccount).mock.calls).toEqual([['ira_roth']]);
  expect(choose).toHaveBeenCalledTimes(1);
});

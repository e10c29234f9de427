import { showAlert } from '../../platform/alert';
import { createMFACancelledError } from '../graphql/errors';
import { generalLogger } from '../reporting/loggers';
import { SessionEnded } from '../session';
import { MISSING_DATA_PROCESSING_ERROR_MSG, OutcomeUnknown } from './messageToShow';
import { showError } from './showError';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

test.each([
  ['a failure without a message', new Error('E_17'), [['Error', MISSING_DATA_PROCESSING_ERROR_MSG]]],
  ['an unknown outcome', new OutcomeUnknown('Look again'), [['Error', 'Look again']]],
  ['a request of an ended session', new SessionEnded(), []],
  ['a closed code prompt', createMFACancelledError(), []],
])('%s shows the right alert', (_, error, alerts) => {
  jest.mocked(showAlert).mockClear();
  const warn = jest.spyOn(generalLogger, 'warn').mockClear();
  showError(error);
  expect(jest.mocked(showAlert).mock.calls).toEqual(alerts);
  expect(warn.mock.calls).toEqual(alerts.map(() => ['A press failed', error]));
});

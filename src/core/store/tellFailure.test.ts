import { showAlert } from '../../platform/alert';
import { createMFACancelledError } from '../graphql/errors';
import { generalLogger } from '../reporting/loggers';
import { SessionEnded } from '../session';
import { MISSING_DATA_PROCESSING_ERROR_MSG, OutcomeUnknown } from './messageToShow';
import { tellFailure } from './tellFailure';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

test.each([
  ['a failure without words', new Error('E_17'), [['Error', MISSING_DATA_PROCESSING_ERROR_MSG]]],
  ['an outcome that nobody knows', new OutcomeUnknown('Look again'), [['Error', 'Look again']]],
  ['what a former session asked for', new SessionEnded(), []],
  ['a closed question for a code', createMFACancelledError(), []],
])('%s is told as it should be', (_, error, told) => {
  jest.mocked(showAlert).mockClear();
  const note = jest.spyOn(generalLogger, 'warn').mockClear();
  tellFailure(error);
  expect(jest.mocked(showAlert).mock.calls).toEqual(told);
  expect(note.mock.calls).toEqual(told.map(() => ['A press failed', error]));
});

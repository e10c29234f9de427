import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { errorReporter } from '../../platform/errorReporter';
import * as config from '../config/config';
import { MFACancelledError } from '../graphql/errors';
import { POST } from '../rest/client';
import { SessionEnded } from '../session';
import { Refusal } from '../submission/judge';
import { reportError, throwErrorSafe, UnreachableCaseError } from './errors';
import { logErrorOnce } from './logErrorOnce';
import { Logger } from './Logger';
import { generalLogger, navLogger, socketLogger } from './loggers';

jest.mock('../rest/client');
jest.mock('../config/config', () => ({ __esModule: true, ...jest.requireActual('../config/config') }));

const exception = jest.spyOn(errorReporter, 'captureException');
const breadcrumb = jest.spyOn(errorReporter, 'addBreadcrumb');
const useEnvironment = (environment: 'prod' | 'sand' | 'dev') =>
  jest.replaceProperty(config, 'LOGGER_ENV', environment);

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(POST).mockResolvedValue({ success: true });
});

describe('loggers', () => {
  test('name their level and themselves; errors are sent without the logged values', () => {
    useEnvironment('prod');
    const scanner = generalLogger.createChildLogger('Documents').createChildLogger('Scanner');
    scanner.warn('Odd', { page: 1 }, 2);
    scanner.log('Failed', { error: Object.assign(new Error('Odd'), { reply: 'secret' }) });
    scanner.error('Broken', { token: 'secret' });
    expect(breadcrumb.mock.calls).toEqual([
      [
        {
          message: 'Velor::Warning::General::Documents::Scanner: Odd',
          level: 'warning',
          data: { data: [{ page: 1 }, 2] },
        },
      ],
      [
        {
          message: 'Velor::Info::General::Documents::Scanner: Failed',
          level: 'info',
          data: { data: [{ error: { name: 'Error', message: 'Odd', stack: expect.any(String) } }] },
        },
      ],
    ]);
    expect(exception.mock.calls).toEqual([
      ['Velor::Error::General::Documents::Scanner: Broken', { tags: { fromLogger: true } }],
    ]);
  });

  test('report neither everyday errors nor the same error twice', () => {
    useEnvironment('prod');
    const left = new DOMException('The operation was aborted.', 'AbortError');
    const refused = new Refusal('We know nobody by that address');
    const known = new CombinedGraphQLErrors({ errors: [{ message: 'Wrong password' }] });
    const errors = [left, refused, known, new MFACancelledError(), new SessionEnded()];
    for (const error of errors) generalLogger.error('It did not work', error);
    expect(exception).not.toHaveBeenCalled();
    expect(breadcrumb).toHaveBeenCalledTimes(errors.length);
  });

  test('send nothing when muted or outside production, except for remote events', () => {
    const event = jest.spyOn(errorReporter, 'captureMessage');
    useEnvironment('prod');
    socketLogger.createChildLogger('Child').error('Muted');
    socketLogger.logRemoteEvent('Heard');
    useEnvironment('sand');
    Logger.createLogger({ name: 'A', mute: false }).error('Elsewhere');
    expect([exception.mock.calls, breadcrumb.mock.calls]).toEqual([[], []]);
    expect(event.mock.calls).toEqual([['Heard']]);
  });

  test('pass everything to a listener, also in development, with a user action’s error once', () => {
    useEnvironment('dev');
    const listener = jest.spyOn(Logger, 'listener');
    const error = new TypeError('Odd');
    for (const failure of [error, error, new SessionEnded()]) logErrorOnce(failure);
    socketLogger.error('Muted');
    navLogger.info('Going', 'Home');
    expect(listener.mock.calls).toEqual([
      [generalLogger, 'warn', 'Velor::Warning::General: A press failed', [error]],
      [navLogger, 'info', 'Velor::Info::Navigation: Going', ['Home']],
    ]);
  });
});

describe('error reports', () => {
  test('reach the error reporter and the service from every environment', async () => {
    useEnvironment('dev');
    const error = new UnreachableCaseError(5);
    await reportError('Odd', { error }, { context: { screen: { name: 'Home' } }, tags: { area: 'home' } });
    expect(exception.mock.calls).toEqual([[error, { contexts: { screen: { name: 'Home' } }, tags: { area: 'home' } }]]);
    const { name, message, stack } = error;
    expect(message).toBe('Reached case that should be unreachable: 5');
    expect(POST).toHaveBeenCalledWith('/error', {
      message: 'Odd',
      data: { error: { name, message, stack } },
      wasPrevented: false,
    });
  });

  test('find the error under any name', () => {
    const error = new Error('Odd');
    void reportError('Odd', { promotion: error });
    expect(exception.mock.lastCall![0]).toBe(error);
  });

  test('leave out an error’s extra fields, and accept errors with circular references', () => {
    const error: Error & { reply?: unknown } = new Error('Outer', { cause: new Error('Inner') });
    error.reply = { token: 'secret', error };
    const data = { error, info: { list: [error, undefined, 1n] } as Record<string, unknown> };
    data.info.self = data;
    void reportError('Odd', data, { wasPrevented: true });
    const body = JSON.stringify(jest.mocked(POST).mock.lastCall![1]);
    expect(body).toContain('Inner');
    expect(body).not.toContain('secret');
    expect(JSON.parse(body)).toMatchObject({
      wasPrevented: true,
      data: { info: { list: [{ message: 'Outer' }, null, '1'] } },
    });
  });

  test('never throw, whatever the error and the outcome of the report', async () => {
    jest.mocked(POST).mockRejectedValue(new Error('No connection'));
    const unheard = jest.fn();
    process.on('unhandledRejection', unheard);
    const broken = new Proxy(new Error('Odd'), {
      get: () => {
        throw new Error('Not even readable');
      },
    });
    for (const error of [new Error('Odd'), undefined, null, 'text', Object.create(null), broken]) throwErrorSafe(error);
    await new Promise((resolve) => setTimeout(resolve, 10));
    expect(unheard).not.toHaveBeenCalled();
    process.off('unhandledRejection', unheard);
    expect(POST).toHaveBeenCalledTimes(4);
  });

  test('ignore ended sessions', async () => {
    throwErrorSafe(new SessionEnded());
    await reportError('Ended', { error: new SessionEnded() });
    expect([exception.mock.calls, jest.mocked(POST).mock.calls]).toEqual([[], []]);
  });
});

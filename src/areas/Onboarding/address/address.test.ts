import { answer } from '../../../core/testing';
import { showAlert } from '../../../platform/alert';
import { startOpening } from '../opening/testing';
import { addressFlow } from './address';
import { splitAddress } from './splitAddress';

jest.mock('../../../platform/errorReporter');
jest.mock('../../../platform/alert');
const alerts = jest.mocked(showAlert);
beforeEach(() => alerts.mockClear());

const typed = { line1: '1 main st', line2: 'B', city: 'Salem', state: 'OR', zipCode: '97301' };
const corrected = { line1: '1 Main Street', city: 'Salem', state: 'OR', zipCode: '97301' };
const validate = 'POST /profile/address/validate';
const update = 'POST /profile/address';

const start = (mode: 'create' | 'update') => {
  const app = startOpening();
  const exit = addressFlow.go('OnboardDisclosures');
  app.dispatch(mode === 'create' ? addressFlow.gotoCreateAddress(exit) : addressFlow.gotoEditAddress('A1', exit));
  app.dispatch(addressFlow.next());
  return app;
};

test.each([
  ['as it is', { success: true, validAsIs: true, ...corrected }, 'OnboardDisclosures', typed],
  [
    'with a correction',
    { success: true, validAsIs: false, ...corrected },
    'AddressReConfirm',
    { ...corrected, line2: '' },
  ],
  ['without a correction', { success: true, validAsIs: false }, 'OnboardDisclosures', typed],
])('an address that the service accepts %s opens the matching page', async (_, reply, page, stored) => {
  const app = start('create');
  answer({ [validate]: reply });
  await app.dispatch(addressFlow.submit(typed));
  expect([app.page(), app.getState().address.address]).toEqual([page, stored]);
});

test('a refused or unsaved address stays on its page', async () => {
  const app = start('update');
  answer({ [validate]: { success: false, errorMsg: 'No such street' } });
  await app.dispatch(addressFlow.submit(typed));
  answer({ [validate]: { success: true, validAsIs: true }, [update]: { success: false } });
  await app.dispatch(addressFlow.submit(typed));
  expect(alerts.mock.calls.map(([title]) => title)).toEqual(['Invalid Address', 'Error Updating']);
  expect(app.page()).toBe('AddressConfirm');

  const calls = answer({ [validate]: { success: true, validAsIs: true }, [update]: { success: true } });
  await app.dispatch(addressFlow.submit(typed));
  expect(calls.map(({ call }) => call)).toContain(update);
  expect(app.page()).toBe('OnboardDisclosures');
});

test('an address can be sent again when its check or its save gets no response', async () => {
  jest.useFakeTimers();
  try {
    const app = start('update');
    const noResponse = new Promise<object>(() => {});
    const press = async () => {
      const ended = app.dispatch(addressFlow.submit(typed));
      await jest.advanceTimersByTimeAsync(30_000);
      return ended;
    };
    answer({ [validate]: noResponse });
    await press();
    answer({ [validate]: { success: true, validAsIs: true }, [update]: noResponse });
    await press();
    expect(alerts.mock.calls.map(([title]) => title)).toEqual(['Invalid Address', 'Error Updating']);
    answer({ [validate]: { success: true, validAsIs: true }, [update]: { success: true } });
    await press();
    expect(app.page()).toBe('OnboardDisclosures');
  } finally {
    jest.useRealTimers();
  }
});

test('a late response does not navigate away from another page', async () => {
  const app = start('create');
  answer({ [validate]: { success: true, validAsIs: false, ...corrected } });
  const late = app.dispatch(addressFlow.submit(typed));
  app.dispatch({ type: 'Navigation/BACK' });
  await late;
  expect(app.page()).toBe('Address');
  expect(app.getState().address.address.line1).toBe('1 Main Street');
});

test.each([
  ['1 Main Street, Salem, OR 97301, USA', ['1 Main Street', 'Salem', 'OR', '97301']],
  ['1 Main Street, Salem, OR', ['1 Main Street', 'Salem', 'OR', '']],
  ['Salem', ['Salem', '', '', '']],
])('the suggestion %s fills the matching fields', (line, pieces) => {
  const { line1, line2, city, state, zipCode } = splitAddress(line);
  expect([line1, city, state, zipCode, line2]).toEqual([...pieces, '']);
});

import { errorReporter } from '../../platform/errorReporter';
import { olderEncryptedStorage } from '../../platform/olderEncryptedStorage';
import { secureStorage } from '../../platform/secureStorage';
import { encryptedStorage } from './encryptedStorage';

jest.mock('../../platform/secureStorage');
jest.mock('../../platform/olderEncryptedStorage');

test.each([
  ['an item that was never there', -25300, 0],
  ['a refusal', -1, 1],
  ['a refusal without a code', undefined, 1],
])('removing: the older store answers with %s', async (_, code, reports) => {
  const report = jest.spyOn(errorReporter, 'captureException').mockClear();
  const refusal = Object.assign(new Error('Refused'), { code });
  jest.mocked(olderEncryptedStorage).removeItem.mockRejectedValue(refusal);
  await encryptedStorage.removeItem('survey');
  expect(report.mock.calls).toEqual(Array.from({ length: reports }, () => [refusal]));
  expect(secureStorage.removeItem).toHaveBeenLastCalledWith('survey');
});

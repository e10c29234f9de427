import { errorReporter } from '../../platform/errorReporter';
import { olderEncryptedStorage } from '../../platform/olderEncryptedStorage';
import { secureStorage } from '../../platform/secureStorage';
import { encryptedStorage } from './encryptedStorage';

jest.mock('../../platform/secureStorage');
jest.mock('../../platform/olderEncryptedStorage');

test.each([
  ['a missing item', -25300, 0],
  ['an error', -1, 1],
  ['an error without a code', undefined, 1],
])('removing an item when the older store fails with %s', async (_, code, reports) => {
  const report = jest.spyOn(errorReporter, 'captureException').mockClear();
  const refusal = Object.assign(new Error('Refused'), { code });
  jest.mocked(olderEncryptedStorage).removeItem.mockRejectedValue(refusal);
  await encryptedStorage.removeItem('survey');
  expect(report.mock.calls).toEqual(Array.from({ length: reports }, () => [refusal]));
  expect(secureStorage.removeItem).toHaveBeenLastCalledWith('survey');
});

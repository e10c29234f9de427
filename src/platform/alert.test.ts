import { Alert } from 'react-native';

import { forgetAlerts, holdAlerts, showAlert } from './alert';

const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const press = () => shown.mock.lastCall![2]!.at(-1)!.onPress!();

test('a question on the screen of a locked phone can be answered only after the unlock, when it is put again', () => {
  const withdraw = jest.fn();
  showAlert('Withdraw?', undefined, [{ text: 'No' }, { text: 'Yes', onPress: withdraw }]);
  holdAlerts(true);
  press();
  showAlert('Done');
  expect([withdraw.mock.calls.length, shown.mock.calls.length]).toEqual([0, 1]);
  holdAlerts(false);
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['Withdraw?', 'Withdraw?', 'Done']);
  shown.mock.calls[1]![2]![1]!.onPress!();
  expect(withdraw).toHaveBeenCalledTimes(1);
  forgetAlerts();
  shown.mock.calls[1]![2]![1]!.onPress!();
  expect(withdraw).toHaveBeenCalledTimes(1);
});

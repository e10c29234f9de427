import { fireEvent, renderHook, screen } from '@testing-library/react-native';

import { render } from '../../testing/render';
import { VelorText } from '../text/Text';
import { PressableOpacityV2 } from './Pressable';
import { useThrottle } from './useThrottle';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a second press within the throttle window after an accepted one is ignored', async () => {
  const onPress = jest.fn();
  const { result } = await renderHook(() => useThrottle(onPress));
  result.current('first');
  expect(onPress).not.toHaveBeenCalled();
  jest.advanceTimersByTime(300);
  result.current('too soon');
  jest.advanceTimersByTime(200);
  result.current('second');
  jest.runAllTimers();
  expect(onPress.mock.calls).toEqual([['first'], ['second']]);

  jest.setSystemTime(Date.now() - 60_000);
  result.current('after the clock was set back');
  jest.runAllTimers();
  expect(onPress).toHaveBeenCalledTimes(3);
});

test('an inactive pressable ignores presses and looks inactive', async () => {
  const onPress = jest.fn();
  await render(
    <PressableOpacityV2 active={false} disabledOpacity={0.4} onPress={onPress}>
      <VelorText.BodyOne>Deposit</VelorText.BodyOne>
    </PressableOpacityV2>,
  );
  const target = screen.getByRole('button', { name: 'Deposit' });
  await fireEvent.press(target);
  jest.runAllTimers();
  expect(onPress).not.toHaveBeenCalled();
  expect(target).toBeDisabled();
  expect(target).toHaveStyle({ opacity: 0.4 });
});

test('a text with onPress is a button, without it plain text', async () => {
  const onPress = jest.fn();
  await render(
    <>
      <VelorText.BodyTwo onPress={onPress}>Need help?</VelorText.BodyTwo>
      <VelorText.BodyTwo>Balance</VelorText.BodyTwo>
    </>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Need help?' }));
  jest.runAllTimers();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Balance' })).toBeNull();
});

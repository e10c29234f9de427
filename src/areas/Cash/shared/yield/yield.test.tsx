import { act, screen } from '@testing-library/react-native';

import { render } from '../../../../design/testing/render';
import { YieldSearchingWidget } from './YieldSearchingWidget';
import { YieldWidget } from './YieldWidget';

test('screen readers get the figure as one text, or dashes when there is none', async () => {
  const { rerender } = await render(<YieldWidget yieldValue="4.31%" subtitle="Current Yield" />);
  expect(screen.getByRole('img', { name: '4.31%' })).toBeTruthy();
  expect(screen.queryByText('9')).toBeNull();

  await rerender(<YieldWidget yieldValue="" subtitle="Current Yield" />);
  expect(screen.getByRole('img', { name: '--%' })).toBeTruthy();
});

test('the figure follows the icon of its fund, even after the list of funds got shorter', async () => {
  jest.useFakeTimers();
  const funds = ['1.00%', '2.00%', '3.00%'].map((yieldText) => ({ icon: '', yield: yieldText }));
  const { rerender } = await render(<YieldSearchingWidget funds={funds} />);
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  const shown = () => screen.getByRole('img').props.accessibilityLabel;
  expect(shown()).toBe('1.00%');
  await pass(4000);
  await pass(100);
  expect(shown()).toBe('1.00%');
  await pass(100);
  expect(shown()).toBe('2.00%');
  await pass(4000);
  await pass(200);
  expect(shown()).toBe('3.00%');
  await rerender(<YieldSearchingWidget funds={funds.slice(0, 2)} />);
  expect(shown()).toBe('1.00%');
  await rerender(<YieldSearchingWidget funds={[]} />);
  expect(screen.queryByRole('img')).toBeNull();
  jest.useRealTimers();
});

import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { throwErrorSafe } from '../../../core/reporting/errors';
import { VelorText } from '../../foundations/text/Text';
import { AlertCallout } from './AlertCallout';
import { Announced } from './Announced';
import { Toast } from './Toast';

jest.mock('../../../core/reporting/errors', () => ({
  ...jest.requireActual('../../../core/reporting/errors'),
  throwErrorSafe: jest.fn(),
}));

test('a toast closes once, after its delay since the last render', async () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  const toast = () => <Toast message="Saved" closeTimeoutDelay={3000} onClose={onClose} />;
  const { rerender } = await render(toast());
  await act(async () => jest.advanceTimersByTime(2000));
  await rerender(toast());
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Saved')).toBeNull();
  await rerender(toast());
  await act(async () => jest.advanceTimersByTime(9000));
  expect(onClose).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a callout of an unknown kind still shows its message, and is reported', async () => {
  await render(<AlertCallout variant={'INFO' as 'ERROR'} message="Try again later" />);
  expect(screen.getByText('Try again later')).toBeOnTheScreen();
  expect(throwErrorSafe).toHaveBeenCalledWith(new Error('Got unsupported AlertCallout variant INFO'));
});

test('a phone announces new text once, and nothing while there is none', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const region = (text?: string) => <Announced>{text && <VelorText.Caption>{text}</VelorText.Caption>}</Announced>;
  const { rerender } = await render(region());
  expect(say).not.toHaveBeenCalled();
  await rerender(region('That code is wrong.'));
  await rerender(region('That code is wrong.'));
  expect(say.mock.calls).toEqual([['That code is wrong.']]);
});

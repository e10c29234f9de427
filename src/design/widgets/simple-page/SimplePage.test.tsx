import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';

import { render } from '../../testing/render';
import { SimplePage } from './SimplePage';

const user = userEvent.setup();
const button = (name: string) => screen.queryByRole('button', { name });

test('the title selects the app bar, unless the page has its own', async () => {
  const { rerender } = await render(<SimplePage title="Banks" BackRowCTA={<Text>Help</Text>} />);
  expect(screen.getByRole('heading', { name: 'Banks' })).toBeOnTheScreen();
  expect(button('Back')).toBeOnTheScreen();
  expect(screen.getByText('Help')).toBeOnTheScreen();

  await rerender(<SimplePage title="Banks" preventBack />);
  expect(button('Back')).toBeNull();
  await rerender(<SimplePage title={false} />);
  expect(screen.queryByRole('heading')).toBeNull();
  await rerender(<SimplePage title="Banks" AppBar={<Text>Own bar</Text>} />);
  expect(screen.queryByText('Banks')).toBeNull();
  expect(screen.getByText('Own bar')).toBeOnTheScreen();
});

test('a button with a confirmation only acts on “yes”', async () => {
  const onPress = jest.fn();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const confirm = { title: 'Remove?', message: 'Deposits will stop.', yes: 'Remove', no: 'Keep' };
  await render(<SimplePage button={{ type: 'Primary', active: true, text: 'Remove bank', onPress, confirm }} />);
  await user.press(button('Remove bank')!);
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));

  const [title, message, choices] = alert.mock.calls[0]!;
  expect([title, message, ...choices!.map(({ text }) => text)]).toEqual(Object.values(confirm));
  choices![1]!.onPress?.();
  expect(onPress).not.toHaveBeenCalled();
  choices![0]!.onPress?.();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('only one element appears below the button', async () => {
  const info = { text: 'What is this?', Info: <Text>An explanation</Text> };
  const link = { text: 'Not now', onPress: jest.fn() };
  const second = { type: 'Text', text: 'Skip' } as const;
  const main = { text: 'Continue', status: 'active' } as const;
  const shown = () => [info.text, link.text, second.text].filter((text) => screen.queryByText(text));

  const { rerender } = await render(
    <SimplePage button={main} footerInfo={info} footerLink={link} footerButton={second} />,
  );
  expect(shown()).toEqual([info.text]);
  await user.press(screen.getByText(info.text));
  expect(await screen.findByText('An explanation')).toBeOnTheScreen();

  await rerender(<SimplePage button={main} footerLink={link} footerButton={second} />);
  expect(shown()).toEqual([link.text]);
  await rerender(<SimplePage button={main} footerButton={second} />);
  expect(shown()).toEqual([second.text]);
  await rerender(<SimplePage footerButton={second} />);
  expect(shown()).toEqual([]);
});

test('a scrolled page shows a line on request', async () => {
  const { rerender } = await render(<SimplePage Body={<Text>Terms</Text>} showDividerLineOnScroll />);
  const scrollTo = (y: number) => {
    const [scroller] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
    return fireEvent.scroll(scroller!, { nativeEvent: { contentOffset: { x: 0, y } } });
  };
  await scrollTo(1);
  expect(screen.getByTestId('divider')).toBeOnTheScreen();
  await scrollTo(0);
  expect(screen.queryByTestId('divider')).toBeNull();
  await rerender(<SimplePage Body={<Text>Terms</Text>} />);
  await scrollTo(50);
  expect(screen.queryByTestId('divider')).toBeNull();
});

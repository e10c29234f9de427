import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { graphQLClient } from '../../../core/graphql/client';
import { render } from '../../testing/render';
import { BadgeContextProvider, useBadges } from '../badges/badgeContext';
import { List } from './List';
import { ListItem } from './ListItem';

const countLines = async (list: ReactElement) => {
  await render(list);
  return screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.borderBottomWidth === 1).length;
};

test('lines appear only between rendered rows', async () => {
  const rows = [<ListItem.Text key="a" title="A" />, null, <ListItem.Text key="b" title="B" />, false];
  expect(await countLines(<List>{rows}</List>)).toBe(2);
  expect(await countLines(<List useDivider={-1}>{rows}</List>)).toBe(1);
  expect(await countLines(<List useTopLine>{[null, false]}</List>)).toBe(0);
});

test('a row shows a dot until it is pressed or the investor logs out, and the dot makes it pressable', async () => {
  const onPress = jest.fn();
  let badges!: ReturnType<typeof useBadges>;
  const Feature = () => {
    badges = useBadges();
    return <ListItem.Text title="Rewards" badge="new-rewards" autoDismiss onPress={onPress} />;
  };
  await render(
    <BadgeContextProvider>
      <Feature />
    </BadgeContextProvider>,
  );
  await act(() => badges.ensureActive('new-rewards'));
  const shown = badges.active;
  await act(() => badges.ensureActive('new-rewards'));
  expect(badges.active).toBe(shown);

  await userEvent.setup().press(screen.getByRole('button', { name: 'Rewards' }));
  await waitFor(() => expect(onPress).toHaveBeenCalledTimes(1));
  expect(badges.active.size).toBe(0);

  await act(() => badges.ensureActive('new-rewards'));
  await act(() => graphQLClient.clearStore());
  expect(badges.active.size).toBe(0);
});

test('amounts and ratios are formatted as money and percent', async () => {
  await render(
    <>
      <ListItem.Money title="Cash" amount={-1234.5} />
      <ListItem.Performance title="Stocks" percent={0} />
      <ListItem.BarPerformance title="Twenty letters long!" percent={0} widthPercent={1} offsetPercent={0} />
    </>,
  );
  for (const text of ['-$ 1,234.50', '0.00%', '+0.00%', 'Twenty letter...']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('a value opens its explanation in a drawer, which can be closed', async () => {
  const user = userEvent.setup();
  await render(
    <ListItem.DetailWithInfoDrawer
      field="Arrives"
      value="Friday"
      drawer={{ header: 'Why?', body: 'Banks are slow.' }}
    />,
  );
  await user.press(screen.getByText('Friday'));
  expect(await screen.findByText('Banks are slow.')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByText('Banks are slow.')).toBeNull());
});

test('a switch reports the new value, and nothing while it is disabled', async () => {
  const onChange = jest.fn();
  const row = (disabled: boolean) => <ListItem.Switch title="By mail" value disabled={disabled} onChange={onChange} />;
  const { rerender } = await render(row(false));
  const toggle = () => screen.getByRole('switch', { name: 'By mail' });
  await fireEvent(toggle(), 'valueChange', false);
  expect(onChange.mock.calls).toEqual([[false]]);
  await rerender(row(true));
  expect(toggle()).toBeDisabled();
});

/*
 * Tests two behaviours of the app bar that depend on something outside the rows: the store that
 * receives the back action, and the layout events that supply widths. Both are simulated here,
 * with a recording reducer and with hand-made events.
 */
import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { render } from '../../testing/render';
import { AppBar } from './AppBar';

test('rows connected to the navigation go back one screen', async () => {
  const actions: string[] = [];
  const store = configureStore({
    // Records every action type as a side effect and answers with the same navigation values, so a
    // press never changes what the rows see.
    reducer: (_state, { type }) => {
      actions.push(type);
      return { nav: { key: 'root', index: 0, routes: [] } };
    },
  });
  const rows = [
    AppBar.ConnectedBackRow,
    AppBar.MultiRow,
    AppBar.CompactRow,
    AppBar.CompactTitleBackRow,
    AppBar.Content,
  ];
  await render(
    <Provider store={store}>
      {rows.map((Row, place) => (
        <Row key={place} />
      ))}
    </Provider>,
  );
  // Creating the store already dispatches an action of its own, so the list is emptied before the
  // presses are counted.
  actions.length = 0;
  for (const button of screen.getAllByRole('button', { name: 'Back' })) await userEvent.setup().press(button);
  await waitFor(() => expect(actions).toEqual(rows.map(() => 'Navigation/BACK')));
});

test('a centred title waits until both sides are measured', async () => {
  await render(<AppBar.CenteredTitleRow title="Individual" left={<Text>Left</Text>} right={<Text>Right</Text>} />);
  // No real layout happens in a test. The event goes to the parent of the text, the slot view that
  // listens for its own width.
  const measure = (text: string, width: number) =>
    fireEvent(screen.getByText(text).parent!, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width, height: 44 } } });
  // With only the left width known there is no padding yet, so no title. After the second event it
  // is max(30, 90) + 12 = 102.
  await measure('Left', 30);
  expect(screen.queryByText('Individual')).toBeNull();
  await measure('Right', 90);
  expect(screen.getByText('Individual')).toBeOnTheScreen();
});

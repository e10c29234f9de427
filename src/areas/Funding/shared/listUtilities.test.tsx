import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { createLayoutMeasurer } from './listUtilities';

test('a cell reports its layout to the list first, then to the callback; one callback has one renderer', async () => {
  const reported: string[] = [];
  const onCellLayout = (_: unknown, { item }: { item: string }) => reported.push(item);
  const Cell = createLayoutMeasurer(onCellLayout);
  expect(createLayoutMeasurer(onCellLayout)).toBe(Cell);
  await render(
    <Cell item="Stocks" index={0} cellKey="0" testID="cell" onLayout={() => reported.push('list')}>
      <View />
    </Cell>,
  );
  await fireEvent(screen.getByTestId('cell'), 'layout', {});
  expect(reported).toEqual(['list', 'Stocks']);
});

/*
 * Makes sure that assistive technology meets an amount as one text.
 */
import { screen } from '@testing-library/react-native';

import { render } from '../../testing/render';
import { AmountText } from './AmountText';

test('screen readers announce the whole amount, not its characters', async () => {
  await render(<AmountText>$1,234</AmountText>);
  expect(screen.getByText('$1,234')).toBeOnTheScreen();
  expect(screen.queryByText('4')).toBeNull();
  // The single characters do exist, but are found only when elements hidden from screen readers
  // are included.
  expect(screen.getAllByText('4', { includeHiddenElements: true })).not.toHaveLength(0);
});

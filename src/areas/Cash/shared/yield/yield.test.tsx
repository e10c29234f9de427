import { screen } from '@testing-library/react-native';

import { render } from '../../../../design/testing/render';
import { YieldWidget } from './YieldWidget';

test('readers get the whole figure, not its columns of digits, and a sign where there is none', async () => {
  const { rerender } = await render(<YieldWidget yieldValue="4.31%" subtitle="Current Yield" />);
  expect(screen.getByRole('img', { name: '4.31%' })).toBeTruthy();
  expect(screen.queryByText('9')).toBeNull();

  await rerender(<YieldWidget yieldValue="" subtitle="Current Yield" />);
  expect(screen.getByRole('img', { name: '--%' })).toBeTruthy();
});

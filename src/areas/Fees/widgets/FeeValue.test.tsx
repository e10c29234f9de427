import { screen } from '@testing-library/react-native';

import { render } from '../../../design/testing/render';
import { FeeValue } from './FeeValue';

test('a reduced fee has a sentence for screen readers in place of its figures', async () => {
  await render(<FeeValue value="$1,723.83" originalValue="$1,925.91" />);
  expect(screen.getByText('was $1,925.91, now $1,723.83')).toHaveStyle({ color: 'transparent' });
  expect(screen.getByText('$1,723.83', { includeHiddenElements: true })).not.toHaveStyle({ color: 'transparent' });
});

import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { retryUntilLoaded } from './lazyCode';
import { lazyComponent } from './lazyComponent';

jest.useFakeTimers();

test('a component outside the pages retries by itself when its code fails to load', async () => {
  const load = jest
    .fn(async () => ({ Prompt: () => <View testID="prompt" /> }))
    .mockRejectedValueOnce(new Error('no connection'));
  const Prompt = lazyComponent(retryUntilLoaded(load), 'Prompt');
  await render(<Prompt />);
  expect(screen.queryByTestId('prompt')).toBeNull();
  expect(await screen.findByTestId('prompt', {}, { timeout: 5000 })).toBeOnTheScreen();
});

import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { render } from '../../testing/render';
import { VelorBackground } from '../backgrounds/VelorBackground';

const mockFlag = jest.fn(() => true);
const mockShakes = new Set<() => void>();
jest.mock('../../../core/flags/reads', () => ({ useFeatureFlag: () => mockFlag() }));
jest.mock('../../../core/config/config', () => ({
  ...jest.requireActual('../../../core/config/config'),
  env: 'sand',
  betaFeedbackForm: 'https://forms.example/beta',
}));
jest.mock('../../../platform/shake', () => ({
  onShake: (callback: () => void) => {
    mockShakes.add(callback);
    return () => mockShakes.delete(callback);
  },
}));

const shake = () => act(() => mockShakes.forEach((callback) => callback()));

test('shaking the phone opens the feedback form, for whom the service lets', async () => {
  const { rerender } = await render(<VelorBackground />);
  await shake();
  expect(screen.getByRole('heading', { name: 'Velor Beta' })).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByText('Velor Beta')).toBeNull());

  mockFlag.mockReturnValue(false);
  await rerender(<VelorBackground useSafeAreaView />);
  await shake();
  expect(screen.queryByText('Velor Beta')).toBeNull();
});

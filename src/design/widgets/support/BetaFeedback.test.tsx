import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import type { WebPageProps } from '../../../platform/WebPage.types';
import { openLink } from '../../ports';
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

let mockPage: WebPageProps;
jest.mock('../../../platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props;
    return null;
  },
}));

const shake = () => act(() => mockShakes.forEach((callback) => callback()));

test('shaking the phone opens the feedback form, if the service enables it', async () => {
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

test('a link in the form cannot open a page of the app', async () => {
  mockFlag.mockReturnValue(true);
  await render(<VelorBackground />);
  const open = jest.fn(() => () => undefined);
  openLink.fill(open);
  await shake();
  const link = 'velorinvest://velornative/invest';
  expect(mockPage.mayLoad?.(link, { isTopFrame: true })).toBe(false);
  expect(open).toHaveBeenCalledWith(link, { isForeign: true });
});

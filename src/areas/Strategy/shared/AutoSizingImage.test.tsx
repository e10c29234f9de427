/*
 * Checks the heights that AutoSizingImage reports for one mocked picture size under different
 * cover ratios.
 */
import { waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { renderPage } from '../../../sdui/testing/renderPage';
import AutoSizingImage from './AutoSizingImage';

test('an image keeps its aspect ratio, and is cropped at its sides if it is too wide', async () => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_uri: string, onSize: (width: number, height: number) => void) =>
      onSize(1200, 600)) as never);
  const onResize = jest.fn();
  const picture = { uri: 'https://pictures.example/wide.png', width: 60, onResize };
  await renderPage(<AutoSizingImage {...picture} />);
  await renderPage(<AutoSizingImage {...picture} aspectCoverHeight={1.5} />);
  await renderPage(<AutoSizingImage {...picture} aspectCoverHeight={3} />);
  // The picture's ratio is 1200 / 600 = 2. Uncropped, the height is 60 / 2 = 30; a limit of 1.5
  // gives 60 / 1.5 = 40; a limit of 3 isn't reached, so it stays 30.
  await waitFor(() => expect(onResize.mock.calls.map(([{ height }]) => height)).toEqual([30, 40, 30]));
});

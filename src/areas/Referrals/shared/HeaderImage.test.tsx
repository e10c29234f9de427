import { act, screen } from '@testing-library/react-native';

import { films } from '../../../platform/testFilm';
import { renderPage } from '../../../sdui/testing/renderPage';
import { HeaderImage } from './HeaderImage';

jest.mock('../../../platform/Film', () => jest.requireActual('../../../platform/testFilm'));

const image = (uri: string) => ({ assetUri: { default: uri } });
const countPictures = () => screen.root!.queryAll(({ type }) => type.endsWith('ExpoImage')).length;

test('the image is shown until the video plays, and again if the video fails', async () => {
  await renderPage(<HeaderImage icon={image('https://a.test/gift.png')} video={image('https://a.test/gift.mp4')} />);
  const film = films['https://a.test/gift.mp4']!;
  await act(() => film.report());
  expect(countPictures()).toBe(1);
  await act(() => film.report({ isPlaying: true }));
  expect(countPictures()).toBe(0);
  await act(() => film.report());
  expect(countPictures()).toBe(0);
  await act(() => film.fail('broken'));
  expect(countPictures()).toBe(1);
});

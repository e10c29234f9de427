import { isInFolder } from './files';

jest.mock('expo-file-system', () => ({}));

const container = 'file:///var/mobile/Containers/Data/Application/1F/';

test.each([
  ['file:///var/mobile/Containers/Data/Application/1F/Library/Caches/ImagePicker/a.jpg', true],
  ['/private/var/mobile/Containers/Data/Application/1F/tmp/page.png', true],
  ['file:///var/mobile/Media/DCIM/IMG_0001.HEIC', false],
  ['file:///var/mobile/Containers/Data/Application/1F2/Documents/a.jpg', false],
  ['file:///var/mobile/Containers/Data/Application/1F/../../../../Media/a.jpg', false],
  ['content://com.android.providers.media.documents/document/image%3A31', false],
])('%s is the app’s own file: %s', (uri, isOwn) => expect(isInFolder(uri, container)).toBe(isOwn));

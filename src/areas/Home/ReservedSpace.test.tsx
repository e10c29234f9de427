import { act, fireEvent, screen } from '@testing-library/react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { storage } from '../../platform/storage';
import { ReservedSpace } from './ReservedSpace';
import { renderHome } from './testing';

const KEY = 'HOME_ROOM_CARDS';

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  jest.useRealTimers();
  await storage.removeItem(KEY);
});

const open = async () => {
  const home = await renderHome(
    <ReservedSpace name="CARDS" isTotalShown>
      <VelorText.BodyOne>Banner</VelorText.BodyOne>
    </ReservedSpace>,
  );
  /** Reports the height of the content, 0 while there is none. */
  const layOut = (height: number) => {
    const [content] = screen.root!.queryAll(({ props }) => Boolean(props.onLayout), { includeSelf: true });
    return fireEvent(content!, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } });
  };
  await layOut(0);
  return { ...home, layOut, pass: (time: number) => act(() => jest.advanceTimersByTimeAsync(time)) };
};

const isShown = () => screen.queryByText('Banner', { includeHiddenElements: false }) !== null;

test.each([
  ['within a second appears at once', 900, true],
  ['later appears at the next return', 1100, false],
])('content that arrives %s', async (_, time, appears) => {
  const { pass, layOut, setFocused } = await open();
  await pass(time);
  await layOut(90);
  await pass(1000);
  expect(isShown()).toBe(appears);
  await setFocused(false);
  await setFocused(true);
  expect(isShown()).toBe(true);
});

test('a dismissed banner makes no room for another one until the next return', async () => {
  const { pass, layOut, setFocused } = await open();
  await layOut(90);
  await pass(1100);
  await layOut(0);
  await layOut(60);
  expect(isShown()).toBe(false);
  await setFocused(false);
  await setFocused(true);
  expect(isShown()).toBe(true);
});

test('the height of content that is gone stays reserved until the next return, but not for the next opening', async () => {
  await storage.setItem(KEY, '90');
  const { pass, setFocused } = await open();
  for (const time of [10, 1100]) {
    await pass(time);
    expect(screen.root).toHaveStyle({ minHeight: 90 });
  }
  expect(await storage.getItem(KEY)).toBe('0');
  await setFocused(false);
  await setFocused(true);
  expect(screen.root).toHaveStyle({ height: 0 });
});

test.each([
  ['fits into the reserved height appears there', 60, true],
  ["doesn't fit waits for the next return", 120, false],
])('late content that %s, and nothing moves', async (_, height, appears) => {
  await storage.setItem(KEY, '90');
  const { pass, layOut, setFocused } = await open();
  await pass(10);
  await pass(1100);
  await layOut(height);
  expect(isShown()).toBe(appears);
  expect(screen.root).toHaveStyle(appears ? { minHeight: 90 } : { height: 90 });
  await setFocused(false);
  await setFocused(true);
  expect(isShown()).toBe(true);
  expect(screen.root).toHaveStyle({ minHeight: 0 });
});

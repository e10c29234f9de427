/*
 * Checks how the widgets that draw content from the service cope with values they don't know or
 * can't read. Icons fall back along a chain, images and colours are picked by theme mode, and
 * gradients and SVGs must not break the screen around them. Problems are expected to go to a
 * mocked reporter, which the tests read to see whether and how something was reported.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { throwErrorSafe } from '../../core/reporting/errors';
import { ThemeContext } from '../foundations/theme/Context';
import type { ThemeMode } from '../foundations/theme/types';
import { RemoteSvg } from './RemoteSvg';
import { endsOfAngle, SduiGradient } from './SduiGradient';
import { getRenderableIcon, LocalIconComponents, SduiIcon, type ServerIcon } from './SduiIcon';
import { type ServerImage, useSduiImageAssetUri } from './SduiImage';
import { getColorProps } from './uiColor';

// Only the reporting function is replaced. The rest of the module stays real, so other code that
// imports it still works.
jest.mock('../../core/reporting/errors', () => ({
  ...jest.requireActual('../../core/reporting/errors'),
  throwErrorSafe: jest.fn(),
}));
const report = jest.mocked(throwErrorSafe);
// The mock is shared by the whole file, so without clearing it, calls from an earlier test would
// break the checks on counts and on silence.
beforeEach(() => report.mockClear());

const local = (iconId: string, fallback?: ServerIcon) => ({ __typename: 'LocalIcon', iconId, fallback }) as ServerIcon;
const remote: ServerIcon = { __typename: 'RemoteIcon', assetUri: 'https://pictures.test/icon.png' };

test('an icon unknown to this version is replaced by its first known fallback', async () => {
  expect(getRenderableIcon(local('Clock'))).toMatchObject({ Picture: LocalIconComponents.Clock });
  // Every plain object inherits `toString`, so a careless lookup by key would find a function
  // here. The name must count as unknown, and the search must go on to the remote icon two levels
  // down.
  expect(getRenderableIcon(local('New', local('toString', remote)))).toBe(remote);
  expect(getRenderableIcon(local('New', local('Rocket')))).toMatchObject({ Picture: LocalIconComponents.Rocket });

  await render(<SduiIcon icon={local('New')} />);
  expect(screen.toJSON()).toBeNull();
  // `fallback` is undefined in this icon, and JSON leaves undefined fields out, so the message has
  // only two keys.
  expect(report).toHaveBeenCalledWith(
    new Error('Unable to find icon to render for {"__typename":"LocalIcon","iconId":"New"}'),
  );
});

test('images and colours follow the theme mode', async () => {
  const Address = ({ image }: { image: ServerImage }) => <Text>{useSduiImageAssetUri(image)}</Text>;
  const addressIn = async (mode: ThemeMode, image: ServerImage) => {
    await render(
      <ThemeContext.DynamicProvider mode={mode}>
        <Address image={image} />
      </ThemeContext.DynamicProvider>,
    );
    return screen.root!.props.children;
  };
  const both = { light: 'day.png', dark: 'night.png' };
  expect(await addressIn('light', { assetUri: both })).toBe('day.png');
  expect(await addressIn('dark', { assetUri: both })).toBe('night.png');
  // `valueForMode` looks for `default` first, so it wins even when both modes have their own
  // value.
  expect(await addressIn('dark', { assetUri: { ...both, default: 'always.png' } })).toBe('always.png');

  expect(getColorProps({ light: 'white', dark: 'black' }, 'dark')).toBe('black');
  // This has to come before the next call: a colour with `light` but no `dark` counts as malformed
  // and makes the single report that is counted below.
  expect(report).not.toHaveBeenCalled();
  expect(getColorProps({ light: 'white' }, 'dark')).toBeUndefined();
  expect(report).toHaveBeenCalledTimes(1);
});

// The ends are parts of the box from 0 to 1, with y pointing down. So 0 degrees runs from the
// middle of the bottom edge to the middle of the top edge, and 135 from the top left corner to the
// bottom right.
test.each([
  [0, [0.5, 1], [0.5, 0]],
  [90, [0, 0.5], [1, 0.5]],
  [135, [0, 0], [1, 1]],
])('a gradient at %d degrees', (angle, [startX, startY], [endX, endY]) => {
  const { start, end } = endsOfAngle(angle);
  // Rounding to three decimals removes the tiny remainders of floating-point arithmetic, which
  // would make an exact comparison fail.
  expect([start.x, start.y, end.x, end.y].map((place) => Math.round(place * 1000) / 1000)).toEqual([
    startX,
    startY,
    endX,
    endY,
  ]);
});

test('a malformed gradient still renders its content', async () => {
  await render(
    <SduiGradient gradient={{}}>
      <Text>Cash</Text>
    </SduiGradient>,
  );
  expect(screen.getByText('Cash')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(new Error('Incorrect gradient value'));
});

test('a gateway error page instead of an SVG leaves the space empty', async () => {
  const complain = jest.spyOn(console, 'error');
  // A `Response` has status 200 unless told otherwise, so only the text shows that this is no
  // drawing.
  const answer = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"message":"Please log in"}'));
  const { toJSON } = await render(<RemoteSvg uri="https://pictures.test/a.svg" width={40} height={30} />);
  // An empty async `act` lets the pending request and the state updates after it finish before the
  // result is checked.
  await act(async () => {});
  expect(toJSON()).toMatchObject({ type: 'View', props: { style: { width: 40, height: 30 } } });
  expect(complain).not.toHaveBeenCalled();

  // A different address with a real SVG must be drawn even though the one before it failed.
  answer.mockResolvedValue(new Response('<svg viewBox="0 0 4 3"><path d="M0 0" /></svg>'));
  await screen.rerender(<RemoteSvg uri="https://pictures.test/b.svg" width={40} height={30} />);
  await act(async () => {});
  expect(toJSON()).toMatchObject({ type: 'RNSVGSvgView' });
});

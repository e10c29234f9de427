/*
 * Checks icon sizes, checkmark contrast and press behaviour by rendering real icons inside a theme
 * provider. The assertions read props of the rendered host nodes, so they depend on the names that
 * react-native-svg gives these.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { TestInstance } from 'test-renderer';

import { ThemeContext } from '../theme/Context';
import { DynamicIcons } from './DynamicIcons';
import { Icon } from './Icon';
import { VelorIcon } from './VelorIcon';

/**
 * The provider fixes the mode, so results don't depend on the device's setting. The returned root
 * is the icon's outermost host node.
 */
const drawn = async (icon: ReactElement, mode: 'light' | 'dark' = 'light') => {
  await render(<ThemeContext.DynamicProvider mode={mode}>{icon}</ThemeContext.DynamicProvider>);
  return screen.root!;
};

const find = (root: TestInstance, type: string) => root.queryAll((node) => node.type === type);

// Most icons change only the side they are given: Audio at height 30 stays 16 wide. The gift keeps
// its proportions, so half of its height of 32 gives half of 34, which is 17.
test.each([
  ['a chevron', () => <VelorIcon.ChevronRight />, 14, 20],
  ['a chevron with a height', () => <VelorIcon.ChevronDown height={8} />, 14, 8],
  ['a phone icon, whatever size it is given', () => <VelorIcon.Phone width={20} height={20} />, 17, 18],
  ['a general icon', () => <Icon.BarChart />, 20, 17],
  ['a general icon with a height', () => <Icon.Audio height={30} />, 16, 30],
  ['an icon that completes its size', () => <Icon.ReplayV2 color="white" height={20} />, 16, 20],
  ['a gift', () => <Icon.Gift />, 34, 32],
  ['a gift with a height', () => <Icon.Gift height={16} />, 17, 16],
  ['a dynamic icon', () => <DynamicIcons.Exclamation />, 4, 18],
])('%s has the right size', async (_, draw, width, height) => {
  const root = await drawn(draw());
  expect(root.props).toMatchObject({ bbWidth: width, bbHeight: height });
});

test('a checkmark on a dark circle is dark in dark mode', async () => {
  const root = await drawn(<VelorIcon.Checkmark complete fill="white" />, 'dark');
  // Takes the first node of the type, so the test fails with an error if the icon draws no such
  // shape.
  const colorOf = (type: string) => find(root, type)[0]!.props.fill;
  expect(colorOf('RNSVGCircle')).not.toEqual(colorOf('RNSVGPath'));
});

test('an icon with onPress is a button with a name', async () => {
  const press = jest.fn();
  await drawn(<VelorIcon.Close onPress={press} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(press).toHaveBeenCalledTimes(1));
});

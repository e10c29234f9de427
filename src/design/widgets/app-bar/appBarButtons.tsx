/*
 * Small pressable elements for the ends of an app bar row, plus one complete row with an exit
 * action. They hold no state and pass `onPress` straight on, so a missing handler leaves the
 * element visible but without effect.
 */
import type { Insets } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { VelorText } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';
import { AppBarRow } from './AppBarRow';

/**
 * Enlarges the touch area without changing the layout: the 20 by 20 close icon reacts in an area
 * 40 wide and 50 high.
 */
const hitSlop: Insets = { top: 15, bottom: 15, left: 10, right: 10 };

type Press = { onPress?: () => void };

export const CloseButton = ({ onPress, color = 'black-white' }: Press & { color?: LegacyColor }) => (
  <PressableOpacityV2 aria-label="Close" onPress={onPress} hitSlop={hitSlop}>
    <VelorIcon.Close width={20} height={20} fill={useColorSetting_DEPRECATED(color)} />
  </PressableOpacityV2>
);

/**
 * An empty `helpText` counts as missing and gives the default label too, because of `||` instead
 * of `??`.
 */
export const NeedHelpElement = ({ onPress, helpText }: Press & { helpText?: string }) => (
  <PressableOpacityV2 onPress={onPress} hitSlop={hitSlop} style={{ alignItems: 'center', justifyContent: 'center' }}>
    <VelorText.Button color="text.hyperlink">{helpText || 'Need Help?'}</VelorText.Button>
  </PressableOpacityV2>
);

export const CTA = ({ text, onPress }: Press & { text: string }) => (
  <VelorText.Button color="text.hyperlink" onPress={onPress} hitSlop={hitSlop}>
    {text}
  </VelorText.Button>
);

export const AppBarExitCTA = ({ text, onPress }: Press & { text: string }) => (
  <AppBarRow flex="end">
    <VelorText.Button onPress={onPress} hitSlop={hitSlop}>
      {text}
    </VelorText.Button>
  </AppBarRow>
);

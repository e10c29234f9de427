/*
 * Builds the headers inside the filter drawer. `FilterHeader` lays out a title, something on the
 * left and "Done" on the right; the list of filters uses it directly, and `ActivityFilterHeader`
 * fills it for the options of one filter.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import type { ColorToken } from '../../../../design/foundations/theme/palettes';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { FocusableHeading } from '../../../../design/widgets/basics/FocusableHeading';
import { focusForScreenReader } from '../../../../platform/screenReaderFocus';
import { getFilterConfig } from './filterConfig';
import type { FilterKind } from './filterLists';

/**
 * `active` false is for a button that has nothing to do at the moment, such as "Clear" without any
 * filters.
 */
type TextButtonProps = { text: string; color?: ColorToken; active?: boolean; onPress: () => void };

/**
 * Opacity stays at 1 when disabled, so the colour passed by the caller is what shows the state.
 * "Clear" changes from the danger colour to the tertiary one.
 */
export const HeaderButton = ({ text, color = 'text.primary', active, onPress }: TextButtonProps) => (
  <PressableOpacityV2
    active={active}
    disabledOpacity={1}
    onPress={onPress}
    hitSlop={16}
    style={{ alignSelf: 'center' }}
  >
    <VelorText.Button color={color}>{text}</VelorText.Button>
  </PressableOpacityV2>
);

/** Opaque, as the options scroll beneath it. */
export const FilterHeader = ({ title, left, onDone }: { title: ReactNode; left: ReactNode; onDone: () => void }) => (
  <View style={{ backgroundColor: useColor('surface.Z1'), paddingBottom: 24 }}>
    <AppBar.CenteredTitleRow title={title} left={left} right={<HeaderButton text="Done" onPress={onDone} />} />
  </View>
);

/**
 * The two callbacks differ: `goBack` returns to the list of filters, while `onDismiss` is the
 * "Done" button. The heading takes the screen reader's focus when it mounts, as the content of the
 * drawer has been replaced.
 */
type ActivityFilterHeaderProps = { variant: FilterKind; goBack: () => void; onDismiss: () => void };

/** Header of the options of one filter. */
export const ActivityFilterHeader = ({ variant, goBack, onDismiss }: ActivityFilterHeaderProps) => (
  <FilterHeader
    title={
      <FocusableHeading ref={focusForScreenReader}>
        <VelorText.SubtitleOne centered numberOfLines={1}>
          {getFilterConfig(variant).filterLabel}
        </VelorText.SubtitleOne>
      </FocusableHeading>
    }
    left={
      <PressableOpacityV2 aria-label="Back" onPress={goBack} hitSlop={16} style={{ alignSelf: 'center' }}>
        <VelorIcon.ChevronLeft width={20} height={20} colorSetting="icon.primary" />
      </PressableOpacityV2>
    }
    onDone={onDismiss}
  />
);

import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getSpacingValue, Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';
import { SheetModal } from '../modals/SheetModal';
import { CloseDrawerButton } from './CloseDrawerButton';
import { pinnedDrawerStyle, useDrawerInsets } from './drawerStyle';
import { DrawerHeader } from './DrawerText';

type DrawerModalProps = {
  show: boolean;
  onDismiss: () => void;
  title?: ReactNode;
  subtitle?: string;
  eyebrow?: string;
  /** Shown above eyebrow and title. Without those, it scrolls with the body. */
  header?: ReactNode;
  /** Shown below the body; doesn't scroll. */
  footer?: ReactNode;
  closeButtonType?: 'X' | 'Done';
  childrenPadding?: number;
  styleOverride?: StyleProp<ViewStyle>;
  contentContainerStyleOverride?: StyleProp<ViewStyle>;
  /** Accessible name of a drawer without a title. */
  label?: string;
  children?: ReactNode;
};

export const DrawerModal = ({
  show,
  onDismiss,
  title = '',
  subtitle = '',
  eyebrow = '',
  header,
  footer,
  closeButtonType,
  childrenPadding = 5,
  styleOverride,
  contentContainerStyleOverride,
  label,
  children,
}: DrawerModalProps) => {
  const backgroundColor = useColor('surface.Z1');
  // With a height of its own, the drawer may fill the screen.
  const ownHeight = StyleSheet.flatten(styleOverride)?.height;
  const maxHeight = ownHeight === undefined ? '90%' : undefined;
  const { top } = useSafeAreaInsets();
  const safeTop = ownHeight === '100%' ? top : 0;
  const scrolling = useScrollingWhenNeeded();

  const isPinned = Boolean(eyebrow || title || subtitle);
  const insets = useDrawerInsets();
  const contentStyle: ViewStyle = {
    flexGrow: 1,
    paddingTop: safeTop + insets.paddingTop,
    paddingBottom: insets.paddingBottom,
    paddingHorizontal: getSpacingValue(childrenPadding),
    ...StyleSheet.flatten(contentContainerStyleOverride),
  };
  // A fixed header keeps the padding above it.
  const { paddingTop } = contentStyle;

  return (
    <SheetModal
      show={show}
      onDismiss={onDismiss}
      opacity="on"
      label={(typeof title === 'string' && title) || eyebrow || label}
    >
      <View testID="drawer" style={[pinnedDrawerStyle, { maxHeight, backgroundColor }, styleOverride]}>
        <ScrollView
          {...scrolling}
          alwaysBounceHorizontal={false}
          keyboardShouldPersistTaps="handled"
          stickyHeaderIndices={isPinned ? [0] : undefined}
          contentContainerStyle={[contentStyle, isPinned && { paddingTop: 0 }]}
        >
          {(isPinned || Boolean(header)) && (
            <View style={[{ backgroundColor }, isPinned && { paddingTop }]}>
              {header}
              {eyebrow !== '' && (
                <>
                  <VelorText.SubtitleTwo color="text.primary">{eyebrow}</VelorText.SubtitleTwo>
                  <Spacer.V spacing={2} />
                </>
              )}
              {Boolean(title) && <DrawerHeader title={title} subtitle={subtitle} padBottom={false} />}
            </View>
          )}
          {children}
        </ScrollView>
        <CloseDrawerButton type={closeButtonType} safeTop={safeTop} onPress={onDismiss} />
        {footer}
      </View>
    </SheetModal>
  );
};

/** Enables scrolling only when the content is higher than the visible part. */
const useScrollingWhenNeeded = () => {
  const [shown, setShown] = useState<number>();
  const [content, setContent] = useState<number>();
  return {
    scrollEnabled: shown === undefined || content === undefined || content > shown,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setShown(nativeEvent.layout.height),
    onContentSizeChange: (_width: number, height: number) => setContent(height),
  };
};

import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { useOwnStatusBar } from '../../foundations/theme/statusBar';
import { useActiveNavigationRoutes } from '../../ports';
import { BetaFeedback } from '../support/BetaFeedback';
import { CustomBackground } from './CustomBackground';
import { SimpleGradient } from './SimpleGradient';
import { useBasicColorTransition } from './useBasicColorTransition';

export type VelorBackgroundProps = PropsWithChildren<{
  transparent?: boolean;
  /** Replaces the theme's page colour. */
  overrideColor?: string;
  /** Colour at the bottom for a gradient. */
  overrideSecondaryColor?: string;
  /** Rendered behind the content. */
  bgElement?: ReactNode;
  useSafeAreaView?: boolean;
  /** Android, without a safe area: whether the content starts below the status bar. */
  padAndroidStatusBar?: boolean;
}>;

const Background = ({
  children,
  transparent = false,
  overrideColor,
  overrideSecondaryColor,
  bgElement,
  useSafeAreaView = true,
  padAndroidStatusBar = useSafeAreaView,
}: VelorBackgroundProps) => {
  const pageColor = useColorSetting_DEPRECATED(transparent ? 'transparent' : 'background');
  const target = overrideColor ?? pageColor;
  const [color] = useBasicColorTransition(target);
  const [secondaryColor] = useBasicColorTransition(overrideSecondaryColor ?? target);

  const layers = (
    <>
      {bgElement}
      {children}
      <BetaFeedback Background={Background} />
    </>
  );
  return (
    <SimpleGradient
      color={color}
      secondaryColor={secondaryColor}
      padAndroidStatusBar={!useSafeAreaView && padAndroidStatusBar}
    >
      {useSafeAreaView ? <SafeArea>{layers}</SafeArea> : layers}
    </SimpleGradient>
  );
};

const edgesExceptBottom: Edge[] = ['top', 'left', 'right'];

/** The tab bar already handles the bottom edge. */
const SafeArea = ({ children }: PropsWithChildren) => {
  const hasTabBar = useActiveNavigationRoutes().includes('__Tabs');
  return (
    <SafeAreaView edges={hasTabBar ? edgesExceptBottom : [...edgesExceptBottom, 'bottom']} style={styles.fill}>
      {children}
    </SafeAreaView>
  );
};

const TransparentBackground = (props: VelorBackgroundProps) => <Background {...props} transparent useSafeAreaView />;

const DarkBackground = (props: VelorBackgroundProps) => {
  useOwnStatusBar('dark');
  return <Background overrideColor="black" {...props} useSafeAreaView />;
};

/** The content starts at the top edge of the screen. */
const CoverStatusBar = (props: VelorBackgroundProps) => (
  <Background padAndroidStatusBar={false} {...props} useSafeAreaView={false} />
);

/** Space below the status bar, for screens that extend behind it. */
const StatusBarSpacer = () => <View style={{ width: '100%', height: useSafeAreaInsets().top }} />;

/** Standard page background with the theme's colour, inside the safe area. */
export const VelorBackground = Object.assign(Background, {
  Transparent: TransparentBackground,
  DarkBackground,
  CoverStatusBar,
  StatusBarSpacer,
  Custom: CustomBackground,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });

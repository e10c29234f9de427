import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useActiveNavigationRoutes } from '../../ports';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { useOwnStatusBar } from '../../foundations/theme/statusBar';
import { BetaFeedback } from '../support/BetaFeedback';
import { CustomBackground } from './CustomBackground';
import { SimpleGradient } from './SimpleGradient';
import { useBasicColorTransition } from './useBasicColorTransition';

export type VelorBackgroundProps = PropsWithChildren<{
  transparent?: boolean;
  /** Replaces the page colour of the theme. */
  overrideColor?: string;
  /** The colour at the bottom, into which the first one runs. */
  overrideSecondaryColor?: string;
  /** Drawn behind the content. */
  bgElement?: ReactNode;
  useSafeAreaView?: boolean;
  /** Without the safe area: whether the content starts below the status bar on Android. */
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

const besidesBottom: Edge[] = ['top', 'left', 'right'];

/** The tab bar keeps clear of the bottom edge itself. */
const SafeArea = ({ children }: PropsWithChildren) => {
  const hasTabBar = useActiveNavigationRoutes().includes('__Tabs');
  return (
    <SafeAreaView edges={hasTabBar ? besidesBottom : [...besidesBottom, 'bottom']} style={styles.fill}>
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

/** What screens that reach under the status bar put first. */
const StatusBarSpacer = () => <View style={{ width: '100%', height: useSafeAreaInsets().top }} />;

/** What most screens stand on: the theme's page colour, inside the safe area. */
export const VelorBackground = Object.assign(Background, {
  Transparent: TransparentBackground,
  DarkBackground,
  CoverStatusBar,
  StatusBarSpacer,
  Custom: CustomBackground,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });

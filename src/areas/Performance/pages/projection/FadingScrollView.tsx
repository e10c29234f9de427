import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useColor } from '../../../../design/foundations/theme/colors';

/** Scroll view that fades out its edge while there is more content. */
export const FadingScrollView = ({ children }: PropsWithChildren) => {
  const clear = useColor('surface.background', 0);
  const opaque = useColor('surface.background');
  const sizes = useRef({ offset: 0, visible: 0, content: 0 });
  const [hidden, setHidden] = useState({ above: false, below: false });

  const measure = (changed: Partial<typeof sizes.current>) => {
    Object.assign(sizes.current, changed);
    const { offset, visible, content } = sizes.current;
    const above = offset > 1;
    const below = visible > 0 && content - visible - offset > 1;
    setHidden((previous) => (previous.above === above && previous.below === below ? previous : { above, below }));
  };
  return (
    <View style={styles.fill}>
      <ScrollView
        bounces={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        onLayout={({ nativeEvent }) => measure({ visible: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => measure({ content })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
      >
        {children}
      </ScrollView>
      {hidden.above && <LinearGradient colors={[opaque, clear]} style={[styles.fade, styles.top]} />}
      {hidden.below && <LinearGradient colors={[clear, opaque]} style={[styles.fade, styles.bottom]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  fade: { position: 'absolute', left: 0, right: 0, height: 40, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { VideoChildContainer } from './VideoChildContainer';

const bottom: Edge[] = ['bottom'];

/** Container for the controls at the bottom of a video. */
export const VideoFooter = ({ children }: PropsWithChildren) => (
  <VideoChildContainer style={styles.atFoot}>
    <SafeAreaView edges={bottom} style={styles.touchable}>
      <VelorPadded useFlex={false}>{children}</VelorPadded>
    </SafeAreaView>
  </VideoChildContainer>
);

const styles = StyleSheet.create({
  atFoot: { justifyContent: 'flex-end' },
  touchable: { pointerEvents: 'box-none' },
});

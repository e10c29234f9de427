/*
 * Puts a given component into a scroll view in the area above the panel. The panel height and the
 * centring are handed to SceneContentContainer, and an empty view after the component leaves room
 * for the small video.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { ANNOTATION_PIP_OFFSET } from './AnnotationContainer';
import { SceneContentContainer } from './SceneContentContainer';

type SceneComponentProps = { Component: ComponentType; panelHeight: number; center?: boolean };

/** Component behind the small video. Scrolls far enough to be fully visible above it. */
export const SceneComponent = ({ Component, panelHeight, center }: SceneComponentProps) => (
  <SceneContentContainer heightOffset={panelHeight} center={center}>
    <VelorBackground.StatusBarSpacer />
    <ScrollView style={styles.scroll} contentContainerStyle={center && styles.centred}>
      <Component />
      <View style={styles.clearance} />
    </ScrollView>
  </SceneContentContainer>
);

/**
 * The clearance is 99 + 20 = 119 high, so the end of the content can scroll clear of the video
 * with 20 to spare. With flexGrow, short content is centred while long content can still scroll.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1, alignSelf: 'stretch' },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  clearance: { height: ANNOTATION_PIP_OFFSET + 20 },
});

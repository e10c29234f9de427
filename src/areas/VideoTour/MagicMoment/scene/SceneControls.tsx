/*
 * Lays out the back arrow, the progress bar with the page counter, and the forward arrow in one
 * row. The stream of percentages is passed on to the bar instead of being read here, so playback
 * does not render the arrows again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';

import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { SyncedProgressBar } from './SyncedProgressBar';

type SceneControlsProps = {
  percentWatched$: Observable<number>;
  /**
   * Switches the bar to indeterminate. The arrows stay active, so the user can leave a scene that
   * is still loading.
   */
  isLoading: boolean;
  count: string;
  /**
   * Both callbacks should keep their identity between renders, as those of ChapterScene do with
   * useCallback. A new function each time would defeat the memo.
   */
  onBack: () => void;
  onForward: () => void;
};

/** Buttons for the previous and the next page, with the progress of the scene. */
export const SceneControls = memo(({ percentWatched$, isLoading, count, onBack, onForward }: SceneControlsProps) => (
  <Row style={styles.controls}>
    <Buttons.CircleArrow
      active
      size={40}
      direction="backward"
      backgroundColorSetting="MagicMoment.button.alternate.background"
      iconColorSetting="MagicMoment.scene.arrowBackward.icon"
      onPress={onBack}
    />
    <View style={styles.progress}>
      <SyncedProgressBar percentWatched$={percentWatched$} indeterminate={isLoading} />
      <VelorText.Caption style={styles.count}>{count}</VelorText.Caption>
    </View>
    <Buttons.CircleArrow
      active
      size={40}
      backgroundColorSetting="MagicMoment.button.background"
      iconColorSetting="MagicMoment.scene.arrowForward.icon"
      onPress={onForward}
    />
  </Row>
));

/**
 * The counter is out of the flow, so its text does not make the column of the bar taller.
 */
const styles = StyleSheet.create({
  controls: { gap: 12 },
  progress: { flex: 1 },
  count: { position: 'absolute', top: 10, right: 0 },
});

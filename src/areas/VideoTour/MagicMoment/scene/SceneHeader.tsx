/*
 * Draws the close and share buttons over the top of a tour page. The header is positioned
 * absolutely and takes no room, so a page should render it after its content, as ChapterScene and
 * ChapterComplete do. The spacer keeps the row below the status bar.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';

/**
 * Exported separately for the last page of the tour, which can be closed but not shared. The label
 * gives the button a name for screen readers, since it has no text.
 */
export const SceneExitIcon = ({ onPress }: { onPress: () => void }) => (
  <Buttons.CircleIcon
    active
    size={36}
    backgroundColorSetting="ModalNav.buttonBackground"
    accessibilityLabel="Close"
    onPress={onPress}
  >
    <VelorIcon.Close width={14} height={14} fill="white" />
  </Buttons.CircleIcon>
);

type SceneHeaderProps = { onExitPress: () => void; onSharePress: () => void };

/** Close and share buttons at the top of a tour page. */
export const SceneHeader = ({ onExitPress, onSharePress }: SceneHeaderProps) => (
  <View style={styles.header}>
    <VelorBackground.StatusBarSpacer />
    <Row.SpaceBetween style={styles.row}>
      <SceneExitIcon onPress={onExitPress} />
      <Buttons.Pill
        text="Share"
        height={36}
        bgColor="ModalNav.buttonBackground"
        textColor="white"
        IconRight={<VelorIcon.ShareBoxUp width={18} height={18} fill="white" />}
        onPress={onSharePress}
      />
    </Row.SpaceBetween>
  </View>
);

/**
 * With left and right at 0 the header spans the page, which lets the row put its buttons at
 * opposite edges.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { paddingHorizontal: 20, paddingVertical: 8 },
});

import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../core/analytics/facade';
import { INVESTOR_RELATIONS_CALL_URL } from '../../core/links';
import { useDispatch } from '../../core/store/hooks';
import { logFailure } from '../../core/store/logFailure';
import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { Row } from '../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../design/foundations/layout/Pressable';
import { VelorText } from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { openLink } from '../../design/ports';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../design/widgets/support/chat';
import { useNavigation } from '../../navigation/hooks';

type TileProps = { icon: ReactElement; title: string; caption: string; event: string; open: () => void };

const Tile = ({ icon, title, caption, event, open }: TileProps) => {
  const track = useTrackEvent();
  const borderColor = useColor('surface.divider');
  const { state } = useNavigation();
  const press = () => {
    void track(event, { pageName: state.routeName });
    open();
  };
  return (
    <PressableOpacityV2 onPress={press} style={[styles.tile, { borderColor }]}>
      <View style={styles.icon}>{icon}</View>
      <VelorText.SubtitleTwo>{title}</VelorText.SubtitleTwo>
      <VelorText.Caption>{caption}</VelorText.Caption>
    </PressableOpacityV2>
  );
};

export const ContactUsTiles = () => {
  const dispatch = useDispatch();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  return (
    <>
      <Row style={styles.row}>
        <Tile
          icon={<VelorIcon.SupportChat width={20} height={20} />}
          title="Chat with Us"
          caption="Account Support"
          event="clicked-chat-with-us-tile"
          open={onOpenCRM}
        />
        <Tile
          icon={<VelorIcon.Phone />}
          title="Schedule a Call"
          caption="Investor Relations"
          event="clicked-schedule-a-call-tile"
          open={() => void logFailure(dispatch(openLink(INVESTOR_RELATIONS_CALL_URL)))}
        />
      </Row>
      <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
    </>
  );
};

const styles = StyleSheet.create({
  row: { gap: 12, alignItems: 'stretch' },
  icon: { height: 20, justifyContent: 'center', alignItems: 'flex-start' },
  tile: { flex: 1, borderWidth: 1, borderRadius: 4, padding: 12, gap: 4 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getVelorAppInfo } from '../../core/appInfo';
import { VelorText } from '../../design/foundations/text/Text';
import { lazyComponent } from '../../utils/lazyComponent';

const TAPS_TO_OPEN = 5;
const OTADebugMenu = lazyComponent(() => import('./OTADebugMenu'), 'OTADebugMenu');

const Version = ({ onPress }: { onPress?: () => void }) => (
  <VelorText.Caption onPress={onPress}>{`v${getVelorAppInfo().appVersion}`}</VelorText.Caption>
);

/** Five taps open the update menu. */
const VersionColumn = () => {
  const [taps, setTaps] = useState(0);
  return (
    <View style={styles.column}>
      <Version onPress={() => setTaps((before) => before + 1)} />
      {taps >= TAPS_TO_OPEN && <OTADebugMenu closeDebugMenu={() => setTaps(0)} />}
    </View>
  );
};

export const VersionIdentifier = Object.assign(() => <Version />, { VersionColumn });

const styles = StyleSheet.create({ column: { flex: 1, justifyContent: 'flex-end', alignItems: 'flex-end' } });

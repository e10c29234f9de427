import { StyleSheet, View } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';

/** Replaces a total and its change that are loading or failed to load. */
export const AccountCapitalUnavailable = () => (
  <View style={styles.column}>
    <LoaderBox animated style={styles.total} />
    <Row style={styles.line}>
      <LoaderBox animated style={styles.arrow} />
      <LoaderBox animated style={styles.change} />
    </Row>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8 },
  total: { width: 210, height: 50 },
  line: { gap: 8 },
  arrow: { width: 20, height: 20 },
  change: { width: 95, height: 20 },
});

import { StyleSheet, View } from 'react-native';

import { dateFormat } from '../../../core/format/dateFormat';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { ContentImage } from '../../../design/server/ContentImage';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';

const photo = require('../../../../assets/perrin.png') as number;

export const AuthorRow = ({ datePublished }: { datePublished?: string | null }) => {
  const borderColor = useColor('surface.divider');
  return (
    <Row style={styles.row}>
      <ContentImage source={photo} style={[styles.photo, { borderColor }]} />
      <View style={styles.fill}>
        <VelorText.Caption color="text.primary">Perrin</VelorText.Caption>
        <Row.SpaceBetween>
          <VelorText.Caption color="text.tertiary">Investment Management</VelorText.Caption>
          <VelorText.Caption color="text.tertiary">{dateFormat.timeAgo(datePublished)}</VelorText.Caption>
        </Row.SpaceBetween>
      </View>
    </Row>
  );
};

const bar = { width: 84, height: 12 };

export const AuthorRowSkeleton = () => (
  <Row style={styles.row}>
    <LoaderBox animated style={styles.photo} />
    <View style={styles.bars}>
      <LoaderBox animated style={bar} />
      <LoaderBox animated style={bar} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  row: { gap: 8 },
  photo: { width: 34, height: 34, borderRadius: 17, borderWidth: 0.5 },
  fill: { flex: 1 },
  bars: { gap: 6 },
});

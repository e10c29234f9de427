import { StyleSheet, View } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { ListItemIcon } from '../../../design/widgets/list/cellParts';
import { ListItem } from '../../../design/widgets/list/ListItem';

interface RowItemProps {
  title: string;
  subtitle: string;
  cta?: string;
  onPress?: () => void;
}

/** One field of the profile, with its label above. */
export const RowItem = ({ title, subtitle, cta, onPress }: RowItemProps) => (
  <ListItem.Basic
    onPress={onPress}
    left={
      <View style={styles.texts}>
        <VelorText.Caption>{title}</VelorText.Caption>
        <VelorText.BodyOne>{subtitle}</VelorText.BodyOne>
      </View>
    }
    right={
      <Row>
        {cta && <VelorText.BodyTwo color="text.secondary">{cta}</VelorText.BodyTwo>}
        {onPress && <ListItemIcon />}
      </Row>
    }
  />
);

const styles = StyleSheet.create({ texts: { gap: 4 } });

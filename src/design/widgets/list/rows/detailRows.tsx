import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../foundations/icons/VelorIcon';
import { Row } from '../../../foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../foundations/layout/Pressable';
import { Spacer } from '../../../foundations/layout/Spacer';
import { textWithin } from '../../../foundations/text/plainText';
import { VelorText } from '../../../foundations/text/Text';
import type { LegacyColor } from '../../../foundations/theme/legacyColors';
import { Buttons } from '../../buttons/older/Buttons';
import { Drawer } from '../../drawer/Drawer';
import { ListRow } from '../Cell';

type DetailProps = { field?: ReactNode; value?: ReactNode; paddingVertical?: number; minHeight?: number };

export const DetailRow = ({ field, value, ...cell }: DetailProps) => (
  <ListRow {...cell}>
    <VelorText.BodyTwo color="text.secondary" style={styles.field}>
      {field}
    </VelorText.BodyTwo>
    <VelorText.BodyTwo color="text.primary" style={styles.value}>
      {value}
    </VelorText.BodyTwo>
  </ListRow>
);

type FormattedProps = DetailProps & { color?: LegacyColor; fontweight?: 'regular' | 'bold' };

export const DetailWithFormattingRow = ({
  field,
  value,
  color = 'textPrimary',
  fontweight = 'regular',
  ...cell
}: FormattedProps) => (
  <ListRow {...cell}>
    <VelorText.BodyTwo color="text.secondary" style={styles.field}>
      {field}
    </VelorText.BodyTwo>
    <VelorText.BodyTwo
      velorColor_DEPRECATED_PREFER_color={color}
      style={StyleSheet.flatten([styles.value, fontweight === 'bold' && styles.bold])}
    >
      {value}
    </VelorText.BodyTwo>
  </ListRow>
);

type WithInfoProps = DetailProps & { onPressInfo?: () => void; labelColor?: LegacyColor; valueColor?: LegacyColor };

export const DetailWithInfoRow = ({
  field,
  value,
  onPressInfo,
  minHeight,
  paddingVertical,
  labelColor = 'secondaryText',
  valueColor = 'textPrimary',
}: WithInfoProps) => (
  <ListRow minHeight={minHeight || 48} paddingVertical={paddingVertical}>
    <VelorText.BodyTwo velorColor_DEPRECATED_PREFER_color={labelColor} style={styles.field}>
      {field}
    </VelorText.BodyTwo>
    <PressableOpacityV2
      // Without the field's name, the label wouldn't say what the value is.
      accessibilityLabel={[field, value].map(textWithin).filter(Boolean).join(', ')}
      onPress={onPressInfo}
      style={styles.pressable}
    >
      <Row>
        <VelorText.BodyTwo velorColor_DEPRECATED_PREFER_color={valueColor} style={styles.explained}>
          {value}
        </VelorText.BodyTwo>
        <View style={styles.icon}>
          <VelorIcon.InformationCircle width={14} height={14} colorSetting="text.primary" />
        </View>
      </Row>
    </PressableOpacityV2>
  </ListRow>
);

type WithInfoDrawerProps = Omit<WithInfoProps, 'onPressInfo'> & { drawer: { header: string; body: string } };

export const DetailWithInfoDrawerRow = ({ drawer, ...detail }: WithInfoDrawerProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View>
      <DetailWithInfoRow {...detail} onPressInfo={() => setIsOpen(true)} />
      <Drawer show={isOpen} onDismiss={close}>
        <Drawer.Header title={drawer.header} />
        <Drawer.Text>{drawer.body}</Drawer.Text>
        <Spacer.V spacing={10} />
        <Buttons.Primary active text="Close" onPress={close} />
        <Spacer.V spacing={10} />
      </Drawer>
    </View>
  );
};

const styles = StyleSheet.create({
  // The value gets the remaining space. Only a very long field name wraps.
  field: { flexShrink: 0, maxWidth: '60%' },
  value: { textAlign: 'right', marginLeft: 16, flexShrink: 1 },
  bold: { fontWeight: 'bold' },
  pressable: { marginLeft: 16, flexShrink: 1 },
  icon: { flexShrink: 0 },
  explained: { textAlign: 'right', marginRight: 8, flexShrink: 1 },
});

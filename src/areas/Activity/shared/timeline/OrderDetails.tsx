import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { ListItem } from '../../../../design/widgets/list/ListItem';

type Text = string | null;

type OrderDetail = {
  label: Text;
  value: Text;
  /** Explains the value in a drawer. */
  extraInfo?: { header: Text; body: Text } | null;
};

type OrderDetailsProps = { title?: Text; details?: OrderDetail[] | null };

export const OrderDetailRow = ({ label, value, extraInfo }: OrderDetail) => {
  const header = extraInfo?.header ?? '';
  const body = extraInfo?.body ?? '';
  if (!header && !body) return <ListItem.Detail field={label} value={value} />;
  return <ListItem.DetailWithInfoDrawer field={label} value={value} drawer={{ header, body }} />;
};

const OrderDetailList = ({ details }: Pick<OrderDetailsProps, 'details'>) =>
  details?.map((detail, index) => <OrderDetailRow key={`${index} ${detail.label}`} {...detail} />);

/** List of the details of a receipt. */
export const OrderDetails = ({ title, details }: OrderDetailsProps) =>
  details?.length ? (
    <>
      <VelorText.SubtitleTwo role="heading">{title}</VelorText.SubtitleTwo>
      <Spacer.V spacing={4} />
      <BorderedBox style={styles.box}>
        <OrderDetailList details={details} />
      </BorderedBox>
    </>
  ) : null;

/** Variant with a last row that opens more details. */
export const OrderDetailsV2 = ({ title, details, onPress }: OrderDetailsProps & { onPress: () => void }) => {
  const accent = useColor('accent.core');
  return (
    <BorderedBox>
      <View style={styles.rows}>
        <OrderDetailList details={details} />
      </View>
      <Divider />
      <PressableOpacityV2 onPress={onPress} style={styles.more}>
        <VelorText.Button>{title}</VelorText.Button>
        <VelorIcon.ArrowForward width={16} height={16} fill={accent} />
      </PressableOpacityV2>
    </BorderedBox>
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingVertical: 8 },
  rows: { paddingHorizontal: 20, paddingVertical: 8 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingLeft: 20 },
});

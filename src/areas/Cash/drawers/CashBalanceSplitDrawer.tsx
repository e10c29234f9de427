import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { aboveDrawerFooter, DrawerFooter } from '../../../design/widgets/drawer/DrawerFooter';
import { TitleWithEyebrow } from '../../../design/widgets/drawer/TitleWithEyebrow';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';

type Item = { key?: string | null; value?: string | null; rule?: boolean | null };

type CashBalanceSplitDrawerProps = DrawerControls & {
  title?: string | null;
  eyebrow?: string | null;
  content?: string | null;
  items?: Item[] | null;
  ctaLabel?: string | null;
};

/** List of labels and values, such as the parts of a cash balance. */
export const CashBalanceSplitDrawer = ({
  title,
  eyebrow,
  content,
  items,
  ctaLabel,
  ...drawer
}: CashBalanceSplitDrawerProps) => (
  <Drawer
    {...drawer}
    title={eyebrow ? title && <TitleWithEyebrow eyebrow={eyebrow} title={title} /> : (title ?? '')}
    label={title || eyebrow || 'Details'}
    contentContainerStyleOverride={aboveDrawerFooter}
    footer={
      <DrawerFooter>
        <Buttons.Primary active text={ctaLabel ?? 'Got It'} onPress={drawer.onDismiss} />
      </DrawerFooter>
    }
  >
    {Boolean(content) && (
      <>
        <VelorText.BodyTwo color="text.secondary">{content}</VelorText.BodyTwo>
        <Spacer.V spacing={5} />
      </>
    )}
    <View style={styles.rows}>
      {items?.map(({ key, value, rule }, index) =>
        rule ? (
          <Divider key={index} />
        ) : (
          <View key={index} style={styles.row}>
            <VelorText.BodyTwo color="text.secondary">{key}</VelorText.BodyTwo>
            <VelorText.BodyTwo color="text.secondary" style={styles.value}>
              {value}
            </VelorText.BodyTwo>
          </View>
        ),
      )}
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { marginLeft: 16, textAlign: 'right', flexShrink: 0, maxWidth: '65%', fontVariant: ['tabular-nums'] },
});

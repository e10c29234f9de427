import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';
import { BreakdownItem } from './BreakdownItem';
import type { Rebalance } from './schema';
import { YieldboxRebalanceDrawerContainer } from './YieldboxRebalanceDrawerContainer';

type VariantProps = DrawerControls & { parsedProps: Rebalance };

const Half = ({ figure, label }: { figure: string; label: string }) => (
  <View style={styles.half}>
    <VelorText.Heading3 centered role={undefined}>
      {figure}
    </VelorText.Heading3>
    <VelorText.BodyTwo centered color="text.secondary">
      {label}
    </VelorText.BodyTwo>
  </View>
);

type BeforeAndAfterRowProps = NonNullable<Rebalance['beforeText']> & NonNullable<Rebalance['afterText']>;

const BeforeAndAfterRow = ({ yieldBefore, yieldBeforeLabel, yieldAfter, yieldAfterLabel }: BeforeAndAfterRowProps) => (
  <BorderedBox style={styles.comparison}>
    <Half figure={yieldBefore} label={yieldBeforeLabel} />
    <VelorIcon.ArrowForward width={24} height={24} colorSetting="icon.primary" />
    <Half figure={yieldAfter} label={yieldAfterLabel} />
  </BorderedBox>
);

/** Compares the yield before and after the move. */
export const YieldboxRebalanceSplashToplineDrawer = ({ parsedProps, ...controls }: VariantProps) => {
  const { title, beforeText, afterText, disclaimerRowCaption, disclaimer } = parsedProps;
  const band = useColor('surface.Z2');
  return (
    <YieldboxRebalanceDrawerContainer {...controls} rebalance={parsedProps}>
      <VelorText.Heading2 centered color="text.primary">
        {title}
      </VelorText.Heading2>
      <Spacer.V spacing={6} />
      <View style={styles.spread}>
        <View style={styles.group}>
          {beforeText && afterText && <BeforeAndAfterRow {...beforeText} {...afterText} />}
          {disclaimerRowCaption !== undefined && (
            <View style={[styles.band, { backgroundColor: band }]}>
              <VelorText.Caption centered>{disclaimerRowCaption}</VelorText.Caption>
            </View>
          )}
        </View>
        <VelorText.Caption centered color="text.tertiary">
          {disclaimer}
        </VelorText.Caption>
      </View>
    </YieldboxRebalanceDrawerContainer>
  );
};

/** Lists the figures of the new fund after taxes. */
export const YieldboxRebalanceSplashAfterTaxDrawer = ({ parsedProps, ...controls }: VariantProps) => {
  const { title, subheader, endingFund, disclaimer } = parsedProps;
  return (
    <YieldboxRebalanceDrawerContainer {...controls} rebalance={parsedProps}>
      <VelorText.Heading2 centered color="text.primary">
        {title}
      </VelorText.Heading2>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo centered color="text.secondary" style={styles.subheader}>
        {subheader}
      </VelorText.BodyTwo>
      <Spacer.V spacing={6} />
      <BorderedBox style={styles.breakdown}>
        {endingFund.breakdown.map((item, index) => (
          <BreakdownItem
            key={index}
            {...item}
            iconColor="text.tertiary"
            keyTextColorSetting="text.tertiary"
            valueTextColorSetting="text.tertiary"
          />
        ))}
        <Divider />
        <BreakdownItem
          {...endingFund.breakdownTotal}
          iconColor="icon.secondary"
          keyTextColorSetting="text.secondary"
          valueTextColorSetting="text.primary"
        />
      </BorderedBox>
      <Spacer.V spacing={6} />
      <VelorText.Caption centered color="text.tertiary">
        {disclaimer}
      </VelorText.Caption>
    </YieldboxRebalanceDrawerContainer>
  );
};

const styles = StyleSheet.create({
  comparison: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: '100%',
    padding: 16,
    borderRadius: 8,
  },
  half: { flex: 1 },
  spread: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  group: { gap: 12 },
  band: { minHeight: 50, padding: 12, borderRadius: 8, justifyContent: 'center' },
  subheader: { lineHeight: 22 },
  breakdown: { minHeight: 100, padding: 16, gap: 12, borderRadius: 8 },
});

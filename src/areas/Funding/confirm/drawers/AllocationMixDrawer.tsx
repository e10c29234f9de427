import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { AllocationPieChart } from '../../../Offerings/shared/AllocationPieChart';
import { AllocationListItemWithPercentage } from '../../../Strategy/shared/AllocationListItem';
import { useAllocation } from '../../customize/useAllocation';

type MixPart = { assetTypeKey: string | null; displayName: string | null; color: string | null; amount: number };
type MixBreakdownProps = { mix: MixPart[]; total: number };

export const MixBreakdown = ({ mix, total }: MixBreakdownProps) => (
  <>
    <View style={styles.ring}>
      <AllocationPieChart
        radius={58}
        innerRadius={32}
        padAngle={2}
        showBorder={false}
        data={mix.map(({ assetTypeKey, color, amount }, x) => ({
          x,
          y: amount,
          label: assetTypeKey ?? '',
          fill: color ?? '',
        }))}
      />
    </View>
    <Spacer.V spacing={6} />
    <VelorText.Heading3>Mix Breakdown</VelorText.Heading3>
    <Spacer.V spacing={4} />
    <BorderedBox style={styles.box}>
      {mix.map(({ assetTypeKey, displayName, color, amount }, index) => (
        <View key={assetTypeKey}>
          {index > 0 && <Divider />}
          <AllocationListItemWithPercentage
            label={displayName}
            color={color ?? undefined}
            amount={amount}
            percent={amount / total}
          />
        </View>
      ))}
    </BorderedBox>
    <Spacer.V spacing={4} />
    <BorderedBox style={styles.box}>
      <AllocationListItemWithPercentage label="Total" amount={total} percent={1} />
    </BorderedBox>
  </>
);

type AllocationMixDrawerProps = { show: boolean; closeDrawer: () => void };

/** Amount of a deposit by asset type. */
export const AllocationMixDrawer = ({ show, closeDrawer }: AllocationMixDrawerProps) => {
  const { allocatedMix, allocatedAmount } = useAllocation();
  return (
    <Drawer show={show} onDismiss={closeDrawer}>
      <MixBreakdown mix={allocatedMix} total={allocatedAmount} />
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text="Close" onPress={closeDrawer} />
    </Drawer>
  );
};

const styles = StyleSheet.create({
  ring: { alignItems: 'center' },
  box: { paddingHorizontal: 16 },
});

import { StyleSheet } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { HIGH, LOW } from './liquidity';

const LIQUIDITY = 'Liquidity refers to the ease with which an asset, or security, can be converted into cash.';

const texts: Record<number, { label: string; title: string; copy: string; button: string }> = {
  [HIGH]: {
    label: 'High Liquidity',
    title: 'High liquidity',
    copy: `${LIQUIDITY}\n\nWithdrawals for Investments on Velor with high liquidity can be done within 3-5 business days.`,
    button: 'I understand',
  },
  [LOW]: {
    label: 'Low Liquidity',
    title: 'Low liquidity',
    copy: `${LIQUIDITY}\n\nInterval funds tend to have less liquidity (often quarterly) in exchange for the potential for higher returns.`,
    button: 'I understand',
  },
};

export const liquidityLabel = (liquidity: number) => texts[liquidity]?.label ?? '';

type LiquiditySectionHeaderProps = { show: boolean; liquidity: number; onInfoIconPress: () => void };

export const LiquiditySectionHeader = ({ show, liquidity, onInfoIconPress }: LiquiditySectionHeaderProps) =>
  show && (
    <>
      <Row style={styles.header}>
        <VelorText.BodyTwo color="text.secondary" role="heading">
          {liquidityLabel(liquidity)}
        </VelorText.BodyTwo>
        <PressableOpacityV2 aria-label={`About ${liquidityLabel(liquidity)}`} hitSlop={10} onPress={onInfoIconPress}>
          <VelorIcon.InformationCircle width={16} height={16} colorSetting="text.secondary" />
        </PressableOpacityV2>
      </Row>
      <Spacer.V spacing={2} />
    </>
  );

type LiquidityDrawerProps = { show: boolean; onDismiss: () => void; liquidity: number };

export const LiquidityDrawer = ({ show, onDismiss, liquidity }: LiquidityDrawerProps) => {
  const { title = '', copy = '', button = '' } = texts[liquidity] ?? {};
  return (
    <Drawer.Short show={show} onDismiss={onDismiss} label={title}>
      <VelorText.Heading2>{title}</VelorText.Heading2>
      <Spacer.V spacing={4} />
      <VelorText.BodyOne color="text.secondary">{copy}</VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text={button} onPress={onDismiss} />
    </Drawer.Short>
  );
};

const styles = StyleSheet.create({ header: { alignItems: 'center', gap: 6 } });

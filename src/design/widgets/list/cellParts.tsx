import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { useColorSetting_DEPRECATED, useLightOrDark } from '../../foundations/theme/colors';
import { Title } from './ListText';

const chevrons = {
  right: VelorIcon.ChevronRight,
  left: VelorIcon.ChevronLeft,
  up: VelorIcon.ChevronUp,
  down: VelorIcon.ChevronDown,
};

export const ListItemIcon = memo(({ direction = 'right' }: { direction?: keyof typeof chevrons }) => {
  const Chevron = chevrons[direction] ?? chevrons.right;
  return (
    <>
      <Spacer.H spacing={4} />
      <Chevron width={14} height={20} />
    </>
  );
});

type MoneyProps = {
  amount: number;
  postAmountText?: string;
  masked?: boolean;
  showEye?: boolean;
  highlighted?: boolean;
};

export const Money = memo(
  ({ amount, postAmountText = '', masked = false, showEye = true, highlighted = false }: MoneyProps) => {
    const eyeColor = useLightOrDark('black', 'white');
    if (masked)
      return (
        <Row flex={1}>
          <Title text="$ ---" />
          <Spacer.H spacing={6} />
          {showEye && <VelorIcon.Eye isEyeOpen width={24} height={24} fill={eyeColor} />}
        </Row>
      );
    const written = numberFormat.formatAsDollars(amount).replace('$', '$ ');
    return <Title text={[written, postAmountText].filter(Boolean).join(' ')} highlighted={highlighted} />;
  },
);

export const Bullet = memo(() => (
  <View style={[styles.bullet, { backgroundColor: useColorSetting_DEPRECATED('main') }]} />
));

const styles = StyleSheet.create({
  bullet: { width: 4, height: 4, borderRadius: 2, alignSelf: 'flex-start', marginTop: 10 },
});

import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { getColorProps } from '../../../design/server/uiColor';
import { Animations } from '../../../design/widgets/animations/Animations';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import type { RecEngineAssetClass } from '../../../graphql/generated/schema';
import { useInert } from '../../../platform/inert';
import { useAssetColors } from '../../Offerings/shared/assetTypeColor';
import type { AssetBar } from '../shared/AssetBars';
import { getWholePercents, isDisabled, isNeverOptOut } from './allocations';
import { Cornerstones } from './Cornerstones';

const shareText = (amount: number, percent: number) =>
  amount && !percent ? '<1%' : numberFormat.formatAsPercent(percent, 0, false);

type ControlProps = { icon: 'Close' | 'Add'; label: string; isInactive?: boolean; onPress: () => void };

const Control = ({ icon, label, isInactive = false, onPress }: ControlProps) => {
  const Icon = VelorIcon[icon];
  return (
    <PressableOpacityV2 aria-label={label} onPress={onPress} hitSlop={12}>
      <Icon width={20} height={20} fill={useColor(isInactive ? 'states.inactive' : 'icon.primary')} />
    </PressableOpacityV2>
  );
};

type AssetRowProps = AssetBar & {
  /** Share of the deposit, from 0 to 1. */
  percent: number;
  isEditing: boolean;
  /** Opted out. */
  disabled: boolean;
  loading: boolean;
  addToBlacklist: () => void;
  removeFromBlacklist: () => void;
  goToALaCarte: () => void;
};

const OptOutControl = (row: AssetRowProps) => {
  const { assetTypeKey, displayName, disabled, addToBlacklist, removeFromBlacklist, goToALaCarte } = row;
  const { isOpen, toggle } = useToggle();
  const optOut = `Remove ${displayName}`;
  if (!isNeverOptOut(assetTypeKey)) {
    return (
      <Animations.CrossFade.DynamicHeights
        animate={disabled}
        InitialView={<Control icon="Close" label={optOut} onPress={addToBlacklist} />}
        FinalView={<Control icon="Add" label={`Add ${displayName}`} onPress={removeFromBlacklist} />}
      />
    );
  }
  const choose = () => {
    toggle();
    goToALaCarte();
  };
  return (
    <>
      <Control icon="Close" label={optOut} isInactive onPress={toggle} />
      <Cornerstones show={isOpen} onDismiss={toggle} onPrimary={toggle} onSecondary={choose} />
    </>
  );
};

export const AssetRow = (row: AssetRowProps) => {
  const { assetTypeKey, displayName, amount, color, percent, isEditing, disabled, loading } = row;
  const { mode } = useTheme();
  const colorOf = useAssetColors();
  const placeholder = useColor('states.placeholder');
  const backgroundColor = disabled ? placeholder : colorOf(assetTypeKey, getColorProps(color, mode));
  return (
    <View style={styles.row}>
      <Row style={styles.name}>
        <View style={[styles.square, { backgroundColor }]} />
        <Spacer.H spacing={3} />
        <VelorText.BodyOne color={disabled ? 'states.inactive' : 'text.primary'}>{displayName}</VelorText.BodyOne>
      </Row>
      <Animations.CrossFade.DynamicHeights
        animate={loading}
        style={styles.share}
        InitialView={
          <VelorText.BodyOne color={disabled ? 'states.inactive' : 'text.secondary'}>
            {shareText(amount, percent)}
          </VelorText.BodyOne>
        }
        FinalView={loading && <Spinner height={22} size="small" VelorColor="strategy-divider" />}
      />
      <Animations.Width animate={isEditing} fromValue={0} toValue={42} style={styles.edit}>
        <View {...useInert(!isEditing)}>
          <Animations.Fade animate={isEditing} style={styles.controls}>
            <Spacer.H spacing={2.5} />
            <Divider.H height={22} />
            <Spacer.H spacing={2} />
            <OptOutControl {...row} />
          </Animations.Fade>
        </View>
      </Animations.Width>
    </View>
  );
};

type AssetRowsProps = {
  isEditing: boolean;
  amount: number;
  assetBars: AssetBar[];
  addToBlacklist: (assetType: string) => void;
  removeFromBlacklist: (assetType: string) => void;
  blacklistedAssetTypes: RecEngineAssetClass[];
  loading: boolean;
  goToALaCarte: () => void;
};

/** Amount of each asset type. In edit mode each can be opted out. */
export const AssetRows = ({
  amount,
  assetBars,
  blacklistedAssetTypes,
  addToBlacklist,
  removeFromBlacklist,
  ...rest
}: AssetRowsProps) => {
  const borderColor = useColor('surface.divider');
  const percents = getWholePercents(assetBars, amount);
  return (
    <View style={[styles.box, assetBars.length > 0 && { borderWidth: 1, borderColor }]}>
      <Animations.FadeInSequentially animate duration={500} delay={500}>
        {assetBars.map((bar, index) => (
          <View key={bar.assetTypeKey}>
            {index > 0 && <Divider />}
            <AssetRow
              {...bar}
              {...rest}
              percent={percents[index]!}
              disabled={isDisabled(blacklistedAssetTypes, bar.assetTypeKey)}
              addToBlacklist={() => addToBlacklist(bar.assetTypeKey)}
              removeFromBlacklist={() => removeFromBlacklist(bar.assetTypeKey)}
            />
          </View>
        ))}
      </Animations.FadeInSequentially>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { paddingHorizontal: 20, borderRadius: 4 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20 },
  name: { flex: 1 },
  square: { width: 8, height: 8, borderRadius: 2 },
  share: { alignItems: 'flex-end' },
  edit: { overflow: 'hidden' },
  controls: { width: 42, flexDirection: 'row', alignItems: 'center' },
});

import { StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import type { ServerIcon } from '../../../design/server/SduiIcon';
import { type ServerColor, StrategyIcon } from '../../../design/server/StrategyIcon';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import type { AssetTypesQuery } from '../../../graphql/generated/operations';
import { getAssetTypeLabel, hasAssetClassPage, openAssetClass } from '../../Offerings/shared/assetClassPage';

type AllocationAssetItemProps = {
  text: string;
  icon?: ServerIcon | null;
  iconBackgroundColor?: ServerColor;
  onPress?: () => void;
};

export const AllocationAssetItem = ({ text, icon, iconBackgroundColor, onPress }: AllocationAssetItemProps) => (
  <ListItem.Text
    title={text}
    onPress={onPress}
    left={
      <View style={styles.icon}>
        {icon && (
          <StrategyIcon
            icon={icon}
            iconBackgroundColor={iconBackgroundColor}
            size={SIZE}
            iconWidth={20}
            iconHeight={20}
          />
        )}
      </View>
    }
  />
);

type AssetTypeRecord = NonNullable<AssetTypesQuery['assetTypes']>[number];

/** Asset types that an allocation leaves out. */
export const AssetListNotIncluded = ({ assetList }: { assetList: AssetTypeRecord[] }) => {
  const dispatch = useDispatch();
  return (
    <List useDivider={-1}>
      {assetList.map(({ assetTypeKey, displayName, strategies, ui }) => {
        const assetType = assetTypeKey ?? '';
        return (
          <AllocationAssetItem
            key={assetType}
            text={getAssetTypeLabel(assetType, displayName ?? '')}
            icon={strategies?.[0]?.icon}
            iconBackgroundColor={ui?.iconBackgroundColor}
            onPress={hasAssetClassPage(assetType) ? () => dispatch(openAssetClass(assetType)) : undefined}
          />
        );
      })}
    </List>
  );
};

const SIZE = 32;

const styles = StyleSheet.create({ icon: { width: SIZE, height: SIZE } });

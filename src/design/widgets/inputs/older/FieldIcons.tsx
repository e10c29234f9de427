import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../foundations/icons/Icon';
import { VelorIcon } from '../../../foundations/icons/VelorIcon';

export type FieldIconsProps = { showEditIcon?: boolean; showLockIcon?: boolean; onIconPress?: () => void };

/** Pencil and lock icons at the end of a row. */
export const FieldIcons = ({ showEditIcon, showLockIcon, onIconPress }: FieldIconsProps) => (
  <>
    {showEditIcon && (
      <View style={!onIconPress && styles.pencil}>
        <Icon.Pencil
          width={20}
          height={20}
          onPress={onIconPress}
          containerStyle={styles.pencil}
          accessibilityLabel={onIconPress && 'Edit'}
        />
      </View>
    )}
    {showLockIcon && <VelorIcon.Lock width={24} height={24} colorSetting="icon.secondary" onPress={onIconPress} />}
  </>
);

const styles = StyleSheet.create({ pencil: { padding: 10, justifyContent: 'center' } });

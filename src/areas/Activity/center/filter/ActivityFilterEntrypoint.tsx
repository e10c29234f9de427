/*
 * Draws one row of the filter list, with an icon, the name of the filter and a summary of what is
 * chosen. The words and icons come from `getFilterConfig`, the summary from the caller.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor, useLightOrDark } from '../../../../design/foundations/theme/colors';
import { RemoteSvg } from '../../../../design/server/RemoteSvg';
import { focusForScreenReader } from '../../../../platform/screenReaderFocus';
import { getFilterConfig } from './filterConfig';
import type { FilterKind } from './filterLists';

/**
 * Without a restriction `selectedFilter` is undefined and the row reads "All". `wasOpen` marks the
 * row whose options the user has just left.
 */
type EntrypointProps = { variant: FilterKind; selectedFilter?: string; wasOpen: boolean; onPress: () => void };

/** Row that opens the options of a filter and shows the chosen ones. */
export const ActivityFilterEntrypoint = ({ variant, selectedFilter = 'All', wasOpen, onPress }: EntrypointProps) => {
  const borderColor = useColor('surface.divider');
  // Icons exist per theme, so both addresses are built and the hook picks one.
  const { filterLabel, iconAssetUri } = getFilterConfig(variant);
  const uri = useLightOrDark(iconAssetUri.light, iconAssetUri.dark);
  // As a ref, the focus function runs when the row mounts. That is the right moment, since the
  // rows are mounted anew each time the user comes back from the options.
  return (
    <PressableOpacityV2
      ref={wasOpen ? focusForScreenReader : undefined}
      onPress={onPress}
      style={[styles.row, { borderColor }]}
    >
      <RemoteSvg uri={uri} width={24} height={24} fill={borderColor} />
      <VelorText.BodyOne>{filterLabel}</VelorText.BodyOne>
      <View style={styles.summary}>
        <VelorText.BodyTwo color="text.secondary" numberOfLines={1}>
          {selectedFilter}
        </VelorText.BodyTwo>
      </View>
      <VelorIcon.ChevronRight />
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 24, borderBottomWidth: 1 },
  summary: { flex: 1, alignItems: 'flex-end' },
});

import { ScrollView, StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Pill } from '../../../design/widgets/basics/Pill';

export interface Filter {
  id: string;
  name: string;
}

export interface FilterPillBarProps {
  filters: readonly Filter[];
  selectedId: string;
  onFilterChange: (id: string) => void;
}

const FilterPill = ({ name, isSelected, onPress }: { name: string; isSelected: boolean; onPress: () => void }) => {
  const selected = useColor('states.selected');
  const background = useColor('surface.Z0');
  const border = useColor('surface.divider');
  const colors = isSelected
    ? { backgroundColor: selected, borderColor: selected }
    : { backgroundColor: background, borderColor: border };
  return (
    <PressableOpacityV2
      role="radio"
      aria-checked={isSelected}
      hitSlop={6}
      onPress={onPress}
      style={[styles.pill, colors]}
    >
      <VelorText.SubtitleTwo color={isSelected ? 'text.onPrimary' : 'text.primary'}>{name}</VelorText.SubtitleTwo>
    </PressableOpacityV2>
  );
};

/** Filters of a feed, of which one is selected. */
export const FilterPillBar = ({ filters, selectedId, onFilterChange }: FilterPillBarProps) => (
  <View collapsable={false} role="radiogroup" aria-label="Show">
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
      <Pill.Row>
        {filters.map(({ id, name }) => (
          <FilterPill key={id} name={name} isSelected={id === selectedId} onPress={() => onFilterChange(id)} />
        ))}
      </Pill.Row>
    </ScrollView>
    <Spacer.V spacing={5} />
    <Divider />
  </View>
);

const styles = StyleSheet.create({
  pills: { paddingHorizontal: 20 },
  pill: { borderRadius: 20, borderWidth: 1, paddingHorizontal: 15, paddingVertical: 5 },
});

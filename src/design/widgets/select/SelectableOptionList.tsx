import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { Divider } from '../basics/Divider';
import { type LightDarkIcon, SelectV2, type SelectV2Props } from './SelectV2';

type SelectableOption<T> = {
  title: string;
  subtitle?: string | null;
  value: T;
  isSelected: boolean;
  icon?: LightDarkIcon | null;
  disabled?: boolean;
};

type SelectableOptionListProps<T> = {
  options: SelectableOption<T>[];
  noBorders?: boolean;
  variant?: 'default' | 'low-emphasis';
  overrideFlatListProps?: Partial<FlatListProps<SelectableOption<T>>>;
} & (
  | { multi?: false; opensNextPage?: boolean; onSelectionChanged: (value: T) => void }
  | { multi: true; opensNextPage?: false; onSelectionChanged: (values: T[]) => void }
);

const lowEmphasis = (title: string): SelectV2Props => ({
  Title: <VelorText.BodyOne color="text.primary">{title}</VelorText.BodyOne>,
  overrideStyles: styles.lowEmphasis,
  paddingStyle: styles.tight,
  overrideBorderColor: 'surface.divider',
  multiSelectIndicatorIconProps: { variant: 'circle-checkmark', showUnselected: true },
});

export const SelectableOptionList = <T,>(props: SelectableOptionListProps<T>) => {
  const { options, noBorders = false, variant = 'default', overrideFlatListProps } = props;

  const press = (option: SelectableOption<T>) => {
    if (!props.multi) return props.onSelectionChanged(option.value);
    const others = options.filter((other) => other.isSelected && other !== option).map(({ value }) => value);
    props.onSelectionChanged(option.isSelected ? others : [...others, option.value]);
  };
  const separator = () => (noBorders ? <Divider /> : <Spacer.V spacing={4} />);

  return (
    <View role={props.multi || props.opensNextPage ? 'group' : 'radiogroup'} style={styles.list}>
      <FlatList
        data={options}
        keyExtractor={(_, index) => String(index)}
        // Renders two screen heights above and below.
        windowSize={5}
        ItemSeparatorComponent={variant === 'default' ? separator : undefined}
        renderItem={({ item }) => (
          <SelectV2
            title={item.title}
            subtitle={item.subtitle}
            icon={item.icon}
            selected={item.isSelected}
            multi={props.multi}
            opensNextPage={props.opensNextPage}
            onPress={() => press(item)}
            {...(variant === 'default' ? { disabled: item.disabled, noBorders } : lowEmphasis(item.title))}
          />
        )}
        {...overrideFlatListProps}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  lowEmphasis: {
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
  },
  tight: { minHeight: 69, paddingVertical: 16 },
});

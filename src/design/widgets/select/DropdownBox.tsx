import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { VelorText } from '../../foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { FieldLabel } from '../inputs/FieldBox';
import { placeholderToken } from '../inputs/fieldColors';

interface DropdownBoxProps {
  label?: string | null;
  placeholder?: string | null;
  options: readonly { title: string | null; value: unknown }[] | null | undefined;
  value: unknown;
  onPress: () => void;
}

/** Shows the selected option. Not pressable if there is no alternative. */
export const DropdownBox = ({ label, placeholder, options, value, onPress }: DropdownBoxProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const boxStyle = [styles.box, { borderColor: useColor('surface.divider') }];
  const chosen = options?.find((option) => option.value === value);
  const shown = chosen ? chosen.title : placeholder;
  const field = (
    <>
      {label ? (
        <FieldLabel backgroundColor={backgroundColor}>
          <VelorText.Caption color="text.tertiary">{label}</VelorText.Caption>
        </FieldLabel>
      ) : null}
      <VelorText.BodyOne color={chosen ? 'text.primary' : placeholderToken} style={styles.text}>
        {shown}
      </VelorText.BodyOne>
    </>
  );
  if (options?.length === 1) return <View style={boxStyle}>{field}</View>;
  return (
    <PressableOpacityV2
      accessibilityLabel={[label, shown].filter(Boolean).join(', ')}
      active={Boolean(options?.length)}
      onPress={onPress}
      style={boxStyle}
    >
      {field}
      <VelorIcon.ChevronDown width={20} height={20} />
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderWidth: 1,
    margin: 0.5,
    borderRadius: 4,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  text: { flex: 1 },
});

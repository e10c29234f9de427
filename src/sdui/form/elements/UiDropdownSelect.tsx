import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { FieldLabel } from '../../../design/widgets/inputs/FieldBox';
import { placeholderToken } from '../../../design/widgets/inputs/fieldColors';
import { useJsonForm } from '../FormContext';
import type { FormElementOf } from '../types';
import { OptionDrawer } from './OptionDrawer';

export const UiDropdownSelect = ({ element }: { element: FormElementOf<'UiDropdownSelectComponent'> }) => {
  const { ref, label, placeholder, options } = element;
  const { getFormValue, setFormValue } = useJsonForm();
  const { isOpen, toggle } = Drawer.useToggle();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const boxStyle = [styles.box, { borderColor: useColor('surface.divider') }];

  const answer = getFormValue(ref);
  const chosen = options?.find(({ value }) => value === answer);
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
    <>
      <PressableOpacityV2
        accessibilityLabel={[label, shown].filter(Boolean).join(', ')}
        active={Boolean(options?.length)}
        onPress={toggle}
        style={boxStyle}
      >
        {field}
        <VelorIcon.ChevronDown width={20} height={20} />
      </PressableOpacityV2>
      <OptionDrawer
        element={element}
        show={isOpen}
        onDismiss={toggle}
        title={label}
        options={options}
        chosen={answer}
        onChoose={(value) => setFormValue({ fieldRef: ref, value })}
        onClear={() => setFormValue({ fieldRef: ref, value: undefined })}
      />
    </>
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

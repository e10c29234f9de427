import { StyleSheet } from 'react-native';

import { VelorTextStyles } from '../../../foundations/text/styles.data';
import { useColorSetting_DEPRECATED } from '../../../foundations/theme/colors';
import { withoutFocusRing } from '../fieldColors';

export type TextStyleKey = keyof typeof VelorTextStyles;

export const useInputStyle = (focused: boolean, velorTextStyle: TextStyleKey = 'body-1') => {
  const state = focused ? 'focused' : 'inactive';
  const color = useColorSetting_DEPRECATED(`velorInput.${state}.text`);
  const backgroundColor = useColorSetting_DEPRECATED(`velorInput.${state}.background`);
  const borderColor = useColorSetting_DEPRECATED(`velorInput.${state}.line`);
  return {
    rowStyle: [styles.row, { borderBottomWidth: focused ? 2 : 1, backgroundColor, borderColor }],
    fieldStyle: [VelorTextStyles[velorTextStyle], styles.field, { color }],
  };
};

const styles = StyleSheet.create({
  row: { paddingLeft: 10, paddingVertical: 12, alignItems: 'center' },
  field: {
    minHeight: 24,
    flexBasis: 'auto',
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 24,
    padding: 0,
    ...withoutFocusRing,
  },
});

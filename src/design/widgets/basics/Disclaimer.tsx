import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';

type IconProps = { primaryColor: string; width?: number; height?: number; style?: object };

type DisclaimerProps = {
  TextJSX: ReactNode;
  IconElement?: ReactNode;
  Icon?: ComponentType<IconProps>;
  svgStyle?: { width?: number; height?: number };
};

/** A short note with an icon, below the answers or fields of a step. */
export const Disclaimer = ({ TextJSX, IconElement, Icon, svgStyle }: DisclaimerProps) => {
  const primaryColor = useColorSetting_DEPRECATED('main');
  return (
    <View style={styles.row}>
      {Icon && (
        <View style={styles.icon}>
          <Icon primaryColor={primaryColor} {...svgStyle} />
        </View>
      )}
      {IconElement && <View style={styles.icon}>{IconElement}</View>}
      <View style={styles.text}>
        <VelorText.Caption color="text.primary">{TextJSX}</VelorText.Caption>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: 12 },
  icon: { marginRight: 12 },
  text: { flex: 1 },
});

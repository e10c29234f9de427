import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import {
  FragmentSduiImage,
  type ImageAssetFields_Fragment,
  SduiImage,
  type ServerImage,
} from '../../../design/server/SduiImage';
import type { FragmentType } from '../../../graphql/generated/typed';

type HoldingLogoAssetProps = {
  imageAsset?: ServerImage | null;
  fragmentImageAsset?: FragmentType<typeof ImageAssetFields_Fragment> | null;
  /** Sets the size. */
  containerStyle?: StyleProp<ViewStyle>;
};

const fill = { width: '100%', height: '100%' } as const;

/** Round logo of a holding, grey until it has loaded. */
export const HoldingLogoAsset = ({ imageAsset, fragmentImageAsset, containerStyle }: HoldingLogoAssetProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('imagePlaceholder');
  const borderColor = useColorSetting_DEPRECATED('border');
  return (
    <View style={[styles.frame, { backgroundColor, borderColor }, containerStyle]}>
      {imageAsset ? (
        <SduiImage {...fill} imageAsset={imageAsset} resizeMode="contain" style={fill} />
      ) : (
        fragmentImageAsset && (
          <FragmentSduiImage {...fill} image={fragmentImageAsset} resizeMode="contain" style={fill} />
        )
      )}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { borderRadius: 1000, borderWidth: 1, overflow: 'hidden' } });

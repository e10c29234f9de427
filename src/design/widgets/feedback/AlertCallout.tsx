import { StyleSheet, View } from 'react-native';

import { throwErrorSafe, UnreachableCaseError } from '../../../core/reporting/errors';
import { Icon } from '../../foundations/icons/Icon';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { Announced } from './Announced';

type AlertCalloutProps = { variant: 'ERROR' | 'WARNING' | null; message?: string | null };

const iconSize = { width: 24, height: 24 };

export const AlertCallout = ({ variant, message }: AlertCalloutProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('white-dark800');
  const borderColor = useColorSetting_DEPRECATED('divider');
  const error = useColorSetting_DEPRECATED('state.error');
  const warning = useColorSetting_DEPRECATED('black900-white');
  if (variant !== 'ERROR' && variant !== 'WARNING') {
    throwErrorSafe(new UnreachableCaseError(variant, `Got unsupported AlertCallout variant ${String(variant)}`));
  }
  return (
    <View role="alert" style={[styles.box, { backgroundColor, borderColor }]}>
      <Spacer.H spacing={1} />
      {variant === 'ERROR' ? (
        <Icon.AlertCircle {...iconSize} fill={error} />
      ) : (
        <Icon.Warning {...iconSize} fill={warning} />
      )}
      <Spacer.H spacing={3} />
      <View style={styles.message}>
        <Announced text={message ?? ''}>
          <VelorText.BodyTwo color="text.secondary">{message}</VelorText.BodyTwo>
        </Announced>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderRadius: 4,
    borderWidth: 1,
  },
  message: { flex: 1 },
});

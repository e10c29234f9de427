import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { Announced } from './Announced';

type ToastProps = {
  backgroundColor?: string;
  message?: string;
  iconColor?: string;
  textColor?: string;
  iconSize?: number;
  icon?: ReactElement;
  /** Milliseconds since the last render. */
  closeTimeoutDelay?: number;
  onClose?: () => void;
};

export const Toast = ({
  backgroundColor,
  message,
  iconColor,
  textColor = 'white',
  iconSize = 16,
  icon = <VelorIcon.InformationCircle width={iconSize} height={iconSize} fill={iconColor} />,
  closeTimeoutDelay,
  onClose,
}: ToastProps) => {
  const [visible, setVisible] = useState(true);
  useEffect(() => {
    if (!closeTimeoutDelay || !visible) return;
    const timer = setTimeout(() => {
      setVisible(false);
      onClose?.();
    }, closeTimeoutDelay);
    return () => clearTimeout(timer);
  });
  if (!visible) return null;
  return (
    <View role="status" style={[styles.row, { backgroundColor }]}>
      {icon}
      <Spacer.H spacing={4} />
      <View style={styles.message}>
        <Announced text={message}>
          <VelorText.SubtitleTwo overrideColor={textColor}>{message}</VelorText.SubtitleTwo>
        </Announced>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flex: 1,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    paddingVertical: 16,
  },
  message: { width: '80%' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';

type TitleBarProps = { title: string | null; hideTitle: boolean; onClose: () => void; right?: ReactNode };

/** App bar that shows the title, with a line below, once the title in the page has scrolled away. */
export const TitleBar = ({ title, hideTitle, onClose, right }: TitleBarProps) => {
  const line = useColor('surface.divider');
  return (
    <View style={[styles.bar, { borderColor: hideTitle ? 'transparent' : line }]}>
      <AppBar.CenteredTitleRow
        left={<AppBar.CloseButton onPress={onClose} />}
        right={right}
        title={title}
        hideTitle={hideTitle}
        verticalAlign="center"
      />
    </View>
  );
};

const styles = StyleSheet.create({ bar: { paddingHorizontal: 20, borderBottomWidth: 1 } });

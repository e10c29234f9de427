import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { SduiImage, type ServerImage } from '../../../design/server/SduiImage';
import { type ByMode, valueForMode } from '../../../design/server/uiColor';

type ColoredText = { text: string | null; color?: ByMode<string> | null };

export type Callout = { icon: ServerImage | null; title: ColoredText | null; subtitle?: ColoredText | null };

/** Color of a text from the service. Undefined lets the app choose. */
export const useTextColor = () => {
  const { mode } = useTheme();
  return (text?: ColoredText | null) => (text?.color && valueForMode(text.color, mode)?.value) || undefined;
};

/** List of benefits, each with an icon. */
export const CalloutItems = ({ items }: { items: readonly Callout[] }) => {
  const colorOf = useTextColor();
  return items.map(({ icon, title, subtitle }, index) => (
    <View key={`${index} ${title?.text}`} style={styles.row}>
      {icon && <SduiImage imageAsset={icon} width={24} height={24} style={styles.icon} />}
      <View style={styles.texts}>
        <VelorText.SubtitleTwo overrideColor={colorOf(title)}>{title?.text}</VelorText.SubtitleTwo>
        {subtitle?.text ? (
          <VelorText.Caption overrideColor={colorOf(subtitle)}>{subtitle.text}</VelorText.Caption>
        ) : null}
      </View>
    </View>
  ));
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
});

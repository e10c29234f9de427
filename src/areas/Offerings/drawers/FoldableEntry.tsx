import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { SduiIcon, type ServerIcon } from '../../../design/server/SduiIcon';
import { SduiImage, type ServerImage } from '../../../design/server/SduiImage';
import { AccordionV2 } from '../../../design/widgets/basics/AccordionV2';

type FoldableEntryProps = PropsWithChildren<{
  title?: string | null;
  image?: ServerImage | null;
  icon?: ServerIcon | null;
  isFirst: boolean;
  initiallyExpanded?: boolean;
  /** Space between title and text, in grid units. */
  spacing: number;
}>;

/** Collapsible explanation in a list, with a divider. */
export const FoldableEntry = ({
  title,
  image,
  icon,
  isFirst,
  initiallyExpanded,
  spacing,
  children,
}: FoldableEntryProps) => {
  const borderColor = useColor('surface.divider');
  const fill = useColor('text.primary');
  return (
    <View style={[styles.entry, !isFirst && { borderTopWidth: 1, borderColor }]}>
      <AccordionV2
        initiallyExpanded={initiallyExpanded}
        verticalSpacing={spacing}
        Header={() => (
          <View style={styles.header}>
            {image && (
              <View style={styles.image}>
                <SduiImage imageAsset={image} width={20} height={20} resizeMode="contain" style={styles.picture} />
              </View>
            )}
            {icon && (
              <>
                <SduiIcon icon={icon} fill={fill} />
                <Spacer.H spacing={2} />
              </>
            )}
            <VelorText.SubtitleTwo color="text.primary">{title}</VelorText.SubtitleTwo>
          </View>
        )}
      >
        <VelorText.BodyTwo color="text.secondary">{children}</VelorText.BodyTwo>
      </AccordionV2>
    </View>
  );
};

const styles = StyleSheet.create({
  entry: { paddingVertical: 16 },
  header: { flexDirection: 'row', alignItems: 'center' },
  image: { width: 20, height: 20, marginRight: 15 },
  picture: { width: 20, height: 20 },
});

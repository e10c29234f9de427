import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import type { ServerIcon } from '../../../design/server/SduiIcon';
import type { ServerImage } from '../../../design/server/SduiImage';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { MarkdownNode } from '../../../sdui/markdown/MarkdownNode';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { type Explained, ExplainingDrawer } from './ExplainingDrawer';
import { FoldableEntry } from './FoldableEntry';

type Item = { key?: string | null; value?: string | null };

type StrategyTooltipDrawerProps = DrawerControls &
  Explained & {
    /** Markdown. */
    content?: string | null;
    accordion?: (Item & { image?: ServerImage | null; icon?: ServerIcon | null })[] | null;
    items?: Item[] | null;
    inlineCta?: { text?: string | null; action?: UiAction | null } | null;
  };

const ItemRow = ({ item: { key, value }, isFirst }: { item: Item; isFirst: boolean }) => {
  const borderColor = useColor('surface.divider');
  return (
    <View style={[styles.item, !isFirst && { borderTopWidth: 1, borderColor }]}>
      <VelorText.BodyOne color="text.secondary" style={styles.key}>
        {key}
      </VelorText.BodyOne>
      <VelorText.BodyOne color="text.secondary" style={styles.value}>
        {value}
      </VelorText.BodyOne>
    </View>
  );
};

/** Explains a detail of a strategy. */
export const StrategyTooltipDrawer = ({
  content,
  accordion,
  items,
  inlineCta,
  ...drawer
}: StrategyTooltipDrawerProps) => {
  const handleUiAction = useHandleUiAction();
  const follow = () => {
    if (!inlineCta?.action) return;
    // Otherwise the drawer would cover the page that the link opens.
    drawer.onDismiss();
    void handleUiAction(inlineCta.action);
  };
  return (
    <ExplainingDrawer {...drawer}>
      {content ? (
        <>
          <MarkdownNode TextComponent={VelorText.BodyTwo}>{content}</MarkdownNode>
          <Spacer.V spacing={2} />
        </>
      ) : null}
      {accordion?.map(({ key, value, image, icon }, index) => (
        <FoldableEntry
          key={index}
          title={key}
          image={image}
          icon={icon}
          isFirst={index === 0}
          initiallyExpanded={index === 0}
          spacing={3}
        >
          {value}
        </FoldableEntry>
      ))}
      {items?.map((item, index) => (
        <ItemRow key={index} item={item} isFirst={index === 0} />
      ))}
      {inlineCta && (
        <>
          <Spacer.V spacing={3} />
          <VelorText.BodyTwo color="text.secondary" onPress={follow}>
            <VelorUnderline vdlColor="text.secondary">{inlineCta.text}</VelorUnderline>
          </VelorText.BodyTwo>
        </>
      )}
    </ExplainingDrawer>
  );
};

const styles = StyleSheet.create({
  item: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 16 },
  key: { flexShrink: 1, marginRight: 16 },
  value: { flexShrink: 0, maxWidth: '60%', textAlign: 'right' },
});

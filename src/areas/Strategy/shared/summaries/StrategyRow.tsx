import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { ListItemIcon } from '../../../../design/widgets/list/cellParts';
import type { StrategySummaryFieldsFragment } from '../../../../graphql/generated/operations';
import { useContentInteractionContextTrackTap } from '../../../../sdui/atoms/ports';
import { ContentfulRichTextRender } from '../../../../sdui/richText/ContentfulRichTextRender';
import type { RichText } from '../../../../sdui/richText/types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { CircledStrategyIconV2 } from './CircledStrategyIconV2';
import { type StrategyTrade, UiStrategySectionActivityInfo } from './UiStrategySectionActivityInfo';

type StrategyRowProps = Pick<StrategySummaryFieldsFragment, 'tradeInfoLabel' | 'tradeInfoLabelColor'> & {
  strategyKey: string;
  displayName?: string | null;
  richText?: RichText | null;
  trades?: readonly StrategyTrade[] | null;
  readMoreAction?: StrategySummaryFieldsFragment['readMoreAction'];
  showBreaklineAfter: boolean;
};

/** Expandable row for one strategy in a recap. */
export const StrategyRow = ({
  strategyKey,
  displayName,
  tradeInfoLabel,
  tradeInfoLabelColor,
  richText,
  trades,
  readMoreAction,
  showBreaklineAfter,
}: StrategyRowProps) => {
  const trackTap = useContentInteractionContextTrackTap();
  const handleUiAction = useHandleUiAction();
  const [isExpanded, setIsExpanded] = useState(false);
  if (!strategyKey) return null;
  const track = (componentId: string) => trackTap(componentId, { strategyKey, entryPoint: 'portfolio_recap' });
  const toggle = () => {
    track('portfolio_recap_expand_strategy');
    setIsExpanded(!isExpanded);
  };
  const readMore = () => {
    track('portfolio_recap_read_more_updates_on_strategy');
    void handleUiAction(readMoreAction?.action);
  };
  return (
    <>
      <PressableOpacityV2 onPress={toggle} aria-expanded={isExpanded} style={styles.header}>
        <CircledStrategyIconV2 strategyKey={strategyKey} />
        <View style={styles.names}>
          <VelorText.SubtitleTwo>{displayName}</VelorText.SubtitleTwo>
          {tradeInfoLabel ? (
            <VelorText.Caption overrideColor={tradeInfoLabelColor ?? undefined}>{tradeInfoLabel}</VelorText.Caption>
          ) : null}
        </View>
        <ListItemIcon direction={isExpanded ? 'up' : 'down'} />
      </PressableOpacityV2>
      {isExpanded && (
        <>
          {richText && <ContentfulRichTextRender richText={richText} />}
          <UiStrategySectionActivityInfo
            trades={trades}
            horizontalPadding={0}
            trackOnPress={() => track('portfolio_recap_holding_view_more')}
          />
          {readMoreAction?.action && (
            <VDLButton
              variant="card"
              text={readMoreAction.text ?? ''}
              onPress={readMore}
              RightElement={<VelorIcon.ArrowForward width={16} height={16} colorSetting="accent.core" />}
            />
          )}
          <Spacer.V spacing={4} />
        </>
      )}
      {showBreaklineAfter && <Divider />}
    </>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  names: { flex: 1, marginLeft: 12 },
});

import { Pressable, StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { numberFormat } from '../../../../core/format/numberFormat';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { FadeInContainer } from '../../../../design/widgets/animations/FadeInContainer';
import type { HoldingDimensionCategoryFieldsFragment } from '../../../../graphql/generated/operations';
import { ListItemAllocationData } from '../../shared/AllocationListItem';

export type Sector = HoldingDimensionCategoryFieldsFragment;

type HoldingAllocationListItemWithPercentageProps = {
  category: Sector;
  color: string;
  label: string;
  percent: number;
  selectedCategory: string | null;
  setSelectedCategory: (category: string | null) => void;
  accordionText?: string | null;
  strategyKey: string;
};

/** Sector row below the chart. A press highlights the sector and shows its description. */
export const HoldingAllocationListItemWithPercentage = ({
  category,
  color,
  label,
  percent,
  selectedCategory,
  setSelectedCategory,
  accordionText,
  strategyKey,
}: HoldingAllocationListItemWithPercentageProps) => {
  const trackEvent = useTrackEvent();
  const isSelected = selectedCategory !== null && category.category === selectedCategory;
  const isDimmed = selectedCategory !== null && !isSelected;
  const isExpanded = isSelected && Boolean(accordionText);
  const Chevron = isExpanded ? VelorIcon.ChevronUp : VelorIcon.ChevronDown;
  // "Other" is no sector of its own: it can't be selected.
  const isRest = category.category === 'other';
  const press = () => {
    setSelectedCategory(isSelected ? null : category.category);
    void trackEvent('holdings-meta-pie-chart-category-pressed', { strategyKey, category });
  };
  return (
    <Pressable role="button" aria-expanded={isExpanded} disabled={isRest} onPress={press}>
      <ListItemAllocationData label={label} color={color} textColor={isDimmed ? 'text.tertiary' : 'text.primary'}>
        <Row style={styles.share}>
          <VelorText.BodyOne color="text.secondary" style={styles.figure}>
            {numberFormat.formatAsPercent(percent, 2, false)}
          </VelorText.BodyOne>
          {accordionText ? <Chevron width={20} height={20} colorSetting="icon.secondary" /> : null}
        </Row>
      </ListItemAllocationData>
      {isExpanded && (
        <FadeInContainer show style={styles.text}>
          <VelorText.BodyTwo color="text.secondary">{accordionText}</VelorText.BodyTwo>
        </FadeInContainer>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  share: { gap: 8 },
  figure: { fontVariant: ['tabular-nums'] },
  text: { paddingBottom: 12 },
});

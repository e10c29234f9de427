import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { stringUtils } from '../../../../core/format/stringUtils';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';
import type { HoldingDimensionFieldsFragment } from '../../../../graphql/generated/operations';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { AllocationPieChart } from '../../../Offerings/shared/AllocationPieChart';
import { HoldingAllocationListItemWithPercentage, type Sector } from './HoldingsAllocationListItemWithPercentage';

type Dimension = HoldingDimensionFieldsFragment;

const SubtitleRow = ({ text, infoText }: NonNullable<Dimension['subtitleRow']>) => {
  const { isOpen, toggle } = useToggle();
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <PressableOpacityV2 onPress={toggle} style={styles.subtitleRow}>
        <VelorText.SubtitleOne>{text}</VelorText.SubtitleOne>
        <VelorIcon.InformationCircle width={20} height={20} />
      </PressableOpacityV2>
      <Spacer.V spacing={5} />
      <DrawerModal show={isOpen} onDismiss={toggle} label={text ?? ''}>
        <Markdown>{infoText}</Markdown>
      </DrawerModal>
    </VelorPadded>
  );
};

const labelOf = ({ label, category }: Sector) => label || stringUtils.capitalizeFirstLetter(category ?? '');

type HoldingsMetaPieChartProps = {
  holdingCount?: number | null;
  sectors: Dimension;
  pieChartText?: string | null;
  showSubtitleRow?: boolean;
  strategyKey: string;
};

/** Pie chart of a strategy's sectors. Pressing a row highlights its slice. */
export const HoldingsMetaPieChart = ({
  holdingCount,
  sectors,
  pieChartText,
  showSubtitleRow = false,
  strategyKey,
}: HoldingsMetaPieChartProps) => {
  const plain = useColorSetting_DEPRECATED('imagePlaceholder');
  const { subtitleRow } = sectors;
  // Throws without categories: the error boundary then hides and reports the section.
  const categories = sectors.categories!;
  const [chosen, choose] = useState<string | null>(null);
  const selected = categories.find(({ category }) => chosen !== null && category === chosen);
  const selectedKey = selected?.category ?? null;
  const slices = categories.map(({ category, weight, color, opacity }, x) => ({
    x,
    y: weight ?? 0,
    label: '',
    fill: (selectedKey === null || category === selectedKey ? color : null) ?? plain,
    opacity: opacity ?? 1,
  }));
  const [figure, caption] = selected
    ? [numberFormat.formatAsPercent(selected.weight ?? 0, 2, false), labelOf(selected)]
    : [numberFormat.formatWithCommas(holdingCount ?? 0), pieChartText];
  return (
    <>
      <AllocationPieChart
        radius={97}
        innerRadius={72}
        padAngle={2}
        showBorder={false}
        data={slices}
        style={styles.centre}
      >
        <VelorText.Heading2 role="none" centered>
          {figure}
        </VelorText.Heading2>
        <VelorText.BodyTwo centered color="text.secondary" numberOfLines={3}>
          {caption}
        </VelorText.BodyTwo>
      </AllocationPieChart>
      <Spacer.V spacing={5} />
      {showSubtitleRow && subtitleRow && <SubtitleRow {...subtitleRow} />}
      <VelorPadded horizontalOnly useFlex={false}>
        {categories.map((sector) => (
          <HoldingAllocationListItemWithPercentage
            key={sector.category}
            category={sector}
            color={sector.color ?? plain}
            label={labelOf(sector)}
            percent={sector.weight ?? 0}
            selectedCategory={selectedKey}
            setSelectedCategory={choose}
            accordionText={sector.description}
            strategyKey={strategyKey}
          />
        ))}
      </VelorPadded>
    </>
  );
};

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  subtitleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
});

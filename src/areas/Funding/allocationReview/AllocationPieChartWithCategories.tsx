import type { PropsWithChildren } from 'react';

import { lightenColorStr } from '../../../design/foundations/theme/colorStrings';
import { VelorColors } from '../../../design/foundations/theme/legacyPalette.data';
import { AllocationPieChart, type PieSlice } from '../../Offerings/shared/AllocationPieChart';

type Entry = { amount: number; label: string; category: string };

type PieProps = PropsWithChildren<{
  activeCategory?: string;
  data: Entry[];
  categoryColors: Record<string, string>;
  onCategoryPress: (category: string) => void;
  size?: number;
  cornerRadius?: number;
}>;

const INACTIVE_COLOR = VelorColors.black[800];

/** Entries of the active category, in shades of its colour. The others are transparent, but keep their space. */
export const getOuterSlices = ({ data, activeCategory, categoryColors }: Omit<PieProps, 'onCategoryPress'>) => {
  const active = data.filter(({ category }) => category === activeCategory);
  return data.map((entry, index): PieSlice => {
    const color = categoryColors[entry.category] ?? 'transparent';
    const shade = active.length > 1 ? lightenColorStr(color, (active.indexOf(entry) + 1) * 0.15) : color;
    return {
      x: index + 1,
      y: entry.amount,
      label: entry.label,
      fill: active.includes(entry) ? shade : 'transparent',
    };
  });
};

/** One slice for each category. All others turn grey when one is active. */
export const getInnerSlices = ({ data, activeCategory, categoryColors }: Omit<PieProps, 'onCategoryPress'>) =>
  [...new Set(data.map(({ category }) => category))].map((category): PieSlice => {
    const first = data.findIndex((entry) => entry.category === category) + 1;
    const isInactive = activeCategory !== undefined && category !== activeCategory;
    return {
      x: first,
      y: data.reduce((sum, entry) => sum + (entry.category === category ? entry.amount : 0), 0),
      label: category,
      fill: isInactive ? lightenColorStr(INACTIVE_COLOR, first * 0.35) : (categoryColors[category] ?? 'transparent'),
    };
  });

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** A ring of categories. An outer ring shows the entries of the active one. */
export const AllocationPieChartWithCategories = ({ children, onCategoryPress, ...pie }: PieProps) => {
  const { size = 140, cornerRadius = 0 } = pie;
  const radius = size / 2;
  const common = { cornerRadius, showBorder: false, style: centred };
  return (
    <AllocationPieChart {...common} radius={radius} innerRadius={radius - 10} padAngle={2} data={getOuterSlices(pie)}>
      <AllocationPieChart
        {...common}
        radius={radius - 20}
        innerRadius={radius - 50}
        padAngle={1}
        data={getInnerSlices(pie)}
        onDataPress={onCategoryPress}
      >
        {children}
      </AllocationPieChart>
    </AllocationPieChart>
  );
};

/*
 * Sample rings built from one set of slices, showing AllocationPieChart with a border and content,
 * at a small size without a border, and with a single slice.
 */
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { AllocationPieChart } from './AllocationPieChart';

/**
 * The weights add up to 10, and the zero weight shows that the chart leaves out an empty slice.
 */
const useSlices = () =>
  [
    { y: 5, fill: useColor('assets.stocks.core') },
    { y: 3, fill: useColor('assets.bonds.core') },
    { y: 0, fill: useColor('assets.crypto.core') },
    { y: 2, fill: useColor('assets.cash.core'), opacity: 0.5 },
  ].map((slice, x) => ({ ...slice, x, label: String(x) }));

const Bordered = () => (
  <AllocationPieChart data={useSlices()} padAngle={2} style={{ alignItems: 'center', justifyContent: 'center' }}>
    <VelorText.Heading2>3</VelorText.Heading2>
  </AllocationPieChart>
);

const Small = () => (
  <AllocationPieChart data={useSlices()} radius={16} innerRadius={8} padAngle={2} showBorder={false} />
);

const OneSlice = () => <AllocationPieChart data={useSlices().slice(0, 1)} padAngle={2} />;

export const examples = { Bordered, Small, OneSlice };

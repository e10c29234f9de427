import { numberFormat } from '../../../../core/format/numberFormat';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';

type Figure = number | null | undefined;

interface PerformanceInfoProps {
  strategyPositionValue?: Figure;
  accountValue?: Figure;
  netTransfers?: Figure;
  totalPercentReturn?: Figure;
  totalProfit?: Figure;
}

const { formatAsDollars, formatAsPercent, formatDollarsWithScale } = numberFormat;

const asDollars = (value: Figure, write: (value: number) => string) =>
  typeof value === 'number' ? write(value) : '$---.--';

const asPercent = (value: Figure) => (typeof value === 'number' ? formatAsPercent(value, 2, false) : '--%');

/** Result of a position since it was opened. */
export const PerformanceInfo = ({
  strategyPositionValue,
  accountValue,
  netTransfers,
  totalPercentReturn,
  totalProfit,
}: PerformanceInfoProps) => {
  const share = strategyPositionValue && accountValue ? strategyPositionValue / accountValue : undefined;
  const lines = {
    'Total Invested': asDollars(netTransfers, (value) => formatDollarsWithScale(value, 2, false)),
    'Return (all-time)': asPercent(totalPercentReturn),
    'Earned ($ Return)': asDollars(totalProfit, (value) => formatAsDollars(value)),
    'Portfolio Allocation': asPercent(share),
  };
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      {Object.entries(lines).map(([label, value]) => (
        <Row.SpaceBetween key={label}>
          <VelorText.BodyOne color="text.secondary">{label}</VelorText.BodyOne>
          <VelorText.BodyOne color="text.secondary">{value}</VelorText.BodyOne>
        </Row.SpaceBetween>
      ))}
    </VelorPadded>
  );
};

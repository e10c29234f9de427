/*
 * Shows a strategy's expenses line by line in a drawer, then the gross amounts if known, the
 * total, the footnotes and the buttons. Marks are assigned once, before rendering, and the same
 * marked lines feed both the expense list and the footnotes, so a mark in the list points to the
 * text below with that mark.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { type DisclaimerContent, DrawerButtons } from '../DisclaimerDrawer';
import type { StrategyExpenses } from '../types';
import { Disclaimer } from './Disclaimer';
import { GrossExpenses } from './GrossExpenses';
import { LineItem } from './LineItem';
import { NetTotal } from './NetTotal';

/**
 * The order here is the order in which marks are handed out. They must stay unique, since each
 * also serves as the React key of its footnote.
 */
const marks = ['*', '†', '1', '2', '3', '4', '5', '6', '7'];

/** Gives each line with a footnote the next mark. Once the marks run out, footnotes are left out. */
const markLines = (breakdown: NonNullable<StrategyExpenses['breakdown']>) => {
  // Counts only lines that have a footnote. With footnotes on the first and third of three lines,
  // the marks are '*', none and '†'. A tenth footnote would read index 9, past the end, and get
  // undefined.
  let used = 0;
  return breakdown.map((line) => ({ ...line, mark: line.disclaimer ? marks[used++] : undefined }));
};

/**
 * The disclaimer fields are optional because a breakdown can be shown without a disclaimer. The
 * disclaimer's body text is not part of these props, as the breakdown takes its place.
 */
type DrawerProps = Partial<Omit<DisclaimerContent, 'disclaimer'>> & {
  strategyExpenses: StrategyExpenses;
  strategyName: string | null;
  show: boolean;
  onDismiss: () => void;
};

/**
 * Breakdown of one strategy's expenses. `StrategyExpensesDrawer` is a different drawer, opened by the service. Both
 * names are prescribed, with their spelling.
 */
export const StreategyExpensesDrawer = ({
  strategyExpenses,
  strategyName,
  title,
  closeButtonLabel = null,
  additionalInfo,
  secondaryCta,
  show,
  onDismiss,
}: DrawerProps) => {
  const { breakdown, grossTotal, reimbursement, totalValue } = strategyExpenses;
  const lines = markLines(breakdown ?? []);
  // A mark is set only on a line with a disclaimer, which is why the assertions on both values
  // hold when the footnotes are rendered.
  const footnotes = lines.filter(({ mark }) => mark);
  // The gross part needs both of its amounts; with just one of them it is left out and the total
  // follows the lines directly.
  return (
    <DrawerModal show={show} onDismiss={onDismiss} label={title ?? 'Strategy Expenses'}>
      <VelorText.Button style={{ textAlign: 'left' }}>{strategyName}</VelorText.Button>
      <Spacer.V spacing={2} />
      <VelorText.Heading3>{title}</VelorText.Heading3>
      <Spacer.V spacing={5} />
      {lines.map(({ label, value, mark }, index) => (
        <LineItem key={index} label={label} value={value} disclaimerCharacter={mark} />
      ))}
      {grossTotal && reimbursement && <GrossExpenses grossTotal={grossTotal} reimbursement={reimbursement} />}
      <NetTotal value={totalValue} />
      {(footnotes.length > 0 || Boolean(additionalInfo)) && <Spacer.V spacing={5} />}
      {footnotes.map(({ disclaimer, mark }) => (
        <Disclaimer key={mark} disclaimer={disclaimer!} character={mark!} />
      ))}
      {Boolean(additionalInfo) && <Markdown baseTextComponent={VelorText.Caption}>{additionalInfo}</Markdown>}
      <DrawerButtons closeButtonLabel={closeButtonLabel} secondaryCta={secondaryCta} onDismiss={onDismiss} />
    </DrawerModal>
  );
};

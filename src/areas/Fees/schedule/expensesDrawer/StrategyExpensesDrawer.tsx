/*
 * Stacks the content of a strategy drawer: heading, text, expandable table, list of benefits,
 * closing button and disclosure link. The caller owns the open state, and the button closes the
 * drawer through the same handler as the drawer's own dismissal. The link instead passes its
 * action to the shared action handler.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { DrawerModal } from '../../../../design/widgets/drawer/DrawerModal';
import type { UiAction } from '../../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { StrategyExpensesTable } from './StrategyExpensesTable';
import type { Expenses, NetPerformance } from './types';
import { ValuePropositionRow } from './ValuePropositionRow';

type StrategyExpensesDrawerProps = {
  show: boolean;
  onDismiss: () => void;
  /**
   * Also names the drawer. Only null or undefined falls back to 'Strategy Expenses' there; the
   * visible heading has no fallback.
   */
  title?: string;
  text?: string;
  /**
   * The table is shown only when the net performance is present as well. If either is missing,
   * both rows are left out.
   */
  strategyExpenses?: Expenses | null;
  netPerformance?: NetPerformance | null;
  subtitle?: string;
  valuePropositions?: { label?: string | null }[] | null;
  /**
   * Null or empty leaves out the button.
   */
  ctaLabel?: string | null;
  disclosureLink?: { text?: string | null; uiAction?: UiAction | null } | null;
};

/** Costs, returns and benefits of one strategy. */
export const StrategyExpensesDrawer = ({
  show,
  onDismiss,
  title,
  text,
  strategyExpenses,
  netPerformance,
  subtitle,
  valuePropositions,
  ctaLabel,
  disclosureLink,
}: StrategyExpensesDrawerProps) => {
  const handle = useHandleUiAction();
  // The benefits are rendered outside the subtitle's condition, so they appear even without a
  // subtitle. They are keyed by position because their labels may be missing or equal.
  return (
    <DrawerModal show={show} onDismiss={onDismiss} label={title ?? 'Strategy Expenses'}>
      <VelorText.Heading2>{title}</VelorText.Heading2>
      <Spacer.V spacing={2} />
      <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>
      <Spacer.V spacing={6} />
      {strategyExpenses && netPerformance && (
        <StrategyExpensesTable strategyExpenses={strategyExpenses} netPerformance={netPerformance} />
      )}
      {Boolean(subtitle) && (
        <>
          <Spacer.V spacing={8} />
          <VelorText.SubtitleOne>{subtitle}</VelorText.SubtitleOne>
        </>
      )}
      {valuePropositions?.map(({ label }, index) => (
        <ValuePropositionRow key={index} label={label} />
      ))}
      <Spacer.V spacing={8} />
      {Boolean(ctaLabel) && <Buttons.Primary active text={ctaLabel!} onPress={onDismiss} />}
      {disclosureLink && (
        <VelorText.BodyTwo
          centered
          role="link"
          onPress={() => void handle(disclosureLink.uiAction)}
          containerStyle={{ paddingVertical: 16 }}
        >
          <VelorBold>{disclosureLink.text}</VelorBold>
        </VelorText.BodyTwo>
      )}
    </DrawerModal>
  );
};

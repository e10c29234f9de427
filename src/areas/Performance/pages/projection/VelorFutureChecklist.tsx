import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import { FocusableHeading, useHeadingFocus } from '../../../../design/widgets/basics/FocusableHeading';
import type { VelorFutureQuery } from '../../../../graphql/generated/operations';
import type { LeverId } from '../../../../graphql/generated/schema';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { Lever } from './levers/Lever';
import { RecurringDeposit } from './levers/RecurringDeposit';
import { TargetPortfolio } from './levers/TargetPortfolio';
import { VelorCashDrawer } from './levers/VelorCashDrawer';

type FutureData = NonNullable<VelorFutureQuery['velorFuture']>;

interface ChecklistProps {
  velorFutureData: FutureData;
  selectedLever?: LeverId;
  setSelectedLever: (lever?: LeverId) => void;
  /** Weekly deposit. */
  M?: number;
  setM: (amount?: number) => void;
  /** Starting balance of the projection. */
  setP: (balance?: number) => void;
  /** The yearly rate. */
  setR: (rate?: number) => void;
}

/** Checklist of levers that improve the projection, or the lever that is open. */
export const VelorFutureChecklist = ({
  velorFutureData,
  selectedLever,
  setSelectedLever,
  M,
  setM,
  setP,
  setR,
}: ChecklistProps) => {
  const handleUiAction = useHandleUiAction();
  const headingRef = useHeadingFocus(selectedLever);
  const { checklist, diversify, recurring, velorCash, portfolioMeta } = velorFutureData;
  const sections = { DIVERSIFY: diversify, RECURRING: recurring, VELORCASH: velorCash };
  const resetChartParameters = () => {
    setSelectedLever(undefined);
    setM(undefined);
    setP(undefined);
    setR(undefined);
  };
  const handleOpenTargetPortfolioDrawer = () => {
    if (!portfolioMeta?.idealRate || !portfolioMeta.idealBalance) return;
    setP(portfolioMeta.idealBalance);
    setR(portfolioMeta.idealRate);
  };
  const handleOpenVelorCashDrawer = () => {
    if (!portfolioMeta?.currentBalance || !portfolioMeta.velorCashValue) return;
    setP(portfolioMeta.currentBalance + portfolioMeta.velorCashValue);
  };
  // The projection shows the effect of a lever as soon as it is opened.
  const onLeverPress = (id: LeverId | null) => {
    setSelectedLever(id ?? undefined);
    if (id === 'DIVERSIFY') handleOpenTargetPortfolioDrawer();
    if (id === 'VELORCASH') handleOpenVelorCashDrawer();
  };

  const view = { headingRef, onDismiss: resetChartParameters };
  if (selectedLever === 'DIVERSIFY' && diversify) return <TargetPortfolio {...diversify} {...view} />;
  if (selectedLever === 'RECURRING' && recurring)
    return <RecurringDeposit {...recurring} {...view} value={M ?? 0} setValue={setM} />;
  if (selectedLever === 'VELORCASH' && velorCash)
    return <VelorCashDrawer {...velorCash} {...view} velorCashValue={portfolioMeta?.velorCashValue} />;

  // Leave out levers without a view: they could not be opened.
  const levers = checklist?.items?.filter(({ id }) => !id || !(id in sections) || sections[id]) ?? [];
  const link = checklist?.disclosureLink;
  return (
    <>
      <FocusableHeading ref={headingRef}>
        <VelorText.Heading3 centered role="none">
          {checklist?.title}
        </VelorText.Heading3>
      </FocusableHeading>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo centered>{checklist?.body}</VelorText.BodyTwo>
      {levers.map((item, i) => (
        <Lever key={item.id} {...item} i={i} onPress={() => onLeverPress(item.id)} />
      ))}
      {link && (
        <>
          <Spacer.V spacing={1} />
          <VelorText.BodyTwo onPress={() => handleUiAction(link.uiAction)}>
            <VelorUnderline>{link.text}</VelorUnderline>
          </VelorText.BodyTwo>
          <Spacer.V spacing={2} />
        </>
      )}
    </>
  );
};

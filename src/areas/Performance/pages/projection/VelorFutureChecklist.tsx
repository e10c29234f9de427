import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import type { VelorFutureQuery } from '../../../../graphql/generated/operations';
import type { LeverId } from '../../../../graphql/generated/schema';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { Lever } from './levers/Lever';
import { RecurringDeposit } from './levers/RecurringDeposit';
import { TargetPortfolio } from './levers/TargetPortfolio';
import { VelorCashDrawer } from './levers/VelorCashDrawer';
import type { ProjectionInputs, Tried } from './tried';

type FutureData = NonNullable<VelorFutureQuery['velorFuture']>;

interface ChecklistProps {
  velorFutureData: FutureData;
  tried: Tried;
  setTried: (tried: Tried) => void;
}

/** What a lever changes in the current projection as soon as it is opened. */
const inputsOf = (id: LeverId | null, meta: FutureData['portfolioMeta']): ProjectionInputs => {
  if (id === 'DIVERSIFY' && meta?.idealRate && meta.idealBalance) return { P: meta.idealBalance, r: meta.idealRate };
  if (id === 'VELORCASH' && meta?.currentBalance && meta.velorCashValue)
    return { P: meta.currentBalance + meta.velorCashValue };
  return {};
};

/** What the investor can do for a better projection, or one of these things opened. */
export const VelorFutureChecklist = ({ velorFutureData, tried, setTried }: ChecklistProps) => {
  const handleUiAction = useHandleUiAction();
  const { lever: selected, inputs } = tried;
  const { checklist, diversify, recurring, velorCash, portfolioMeta } = velorFutureData;
  const sections = { DIVERSIFY: diversify, RECURRING: recurring, VELORCASH: velorCash };
  const reset = () => setTried({ lever: null, inputs: {} });

  if (selected === 'DIVERSIFY' && diversify) return <TargetPortfolio {...diversify} onDismiss={reset} />;
  if (selected === 'RECURRING' && recurring)
    return (
      <RecurringDeposit
        {...recurring}
        onDismiss={reset}
        value={inputs.M ?? 0}
        setValue={(M) => setTried({ lever: selected, inputs: { ...inputs, M } })}
      />
    );
  if (selected === 'VELORCASH' && velorCash)
    return <VelorCashDrawer {...velorCash} onDismiss={reset} velorCashValue={portfolioMeta?.velorCashValue} />;

  // One whose view the service didn't send could not be opened.
  const levers = checklist?.items?.filter(({ id }) => !id || !(id in sections) || sections[id]) ?? [];
  const link = checklist?.disclosureLink;
  return (
    <>
      <VelorText.Heading3 centered>{checklist?.title}</VelorText.Heading3>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo centered>{checklist?.body}</VelorText.BodyTwo>
      {levers.map((item, i) => (
        <Lever
          key={item.id}
          {...item}
          i={i}
          onPress={() => setTried({ lever: item.id, inputs: { ...inputs, ...inputsOf(item.id, portfolioMeta) } })}
        />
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

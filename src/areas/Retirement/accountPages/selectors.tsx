import { useRolloverNavigators } from '../../Funding/shared/useRolloverNavigators';
import type { ExternalRetirementAccountType } from '../neededAccounts';
import { useTrackRolloverScreen } from '../pages/RolloverTopRow';
import { OptionPanel } from './OptionPanel';
import { SelectorPage } from './SelectorPage';

const useChoose = () => {
  const { gotoRolloverDestinationAccountSelect } = useRolloverNavigators();
  return (externalRetirementAccountType: ExternalRetirementAccountType) => () =>
    gotoRolloverDestinationAccountSelect({ externalRetirementAccountType });
};

/** First question of each rollover. */
export const RolloverExternalAccountSelector = () => {
  useTrackRolloverScreen();
  const { goto401kFundsType } = useRolloverNavigators();
  const choose = useChoose();
  return (
    <SelectorPage title="Which type of account are you considering rolling over?">
      <OptionPanel title="Traditional IRA" onPress={choose('traditional_ira')} />
      <OptionPanel title="Roth IRA" onPress={choose('roth_ira')} />
      <OptionPanel title="401(k) or 403(b)" onPress={() => goto401kFundsType()} />
    </SelectorPage>
  );
};

export const Rollover401kExternalFundsType = () => {
  const choose = useChoose();
  return (
    <SelectorPage
      title="And what type of funds are in this 401(k)?"
      text="Please note: if your 401(k) contains employer contributions, those are always pre-tax as of the current regulations."
    >
      <OptionPanel title="Only Traditional 401(k) (Pre-tax)" onPress={choose('401k_traditional')} />
      <OptionPanel title="Only Roth 401(k) (Post-tax)" onPress={choose('401k_roth')} />
      <OptionPanel title="Mixed 401(k) - A mix of both" onPress={choose('401k_mixed')} />
    </SelectorPage>
  );
};

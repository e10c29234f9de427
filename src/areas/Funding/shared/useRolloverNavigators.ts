import { goto } from '../../../core/navigation/commands';
import { gotoRolloverEntry } from '../../../core/navigation/places';
import { makeUseGoTo } from '../../../navigation/hooks';

export const RolloverThunks = { gotoRolloverEntry };

const useGotoRolloverEntry = makeUseGoTo(gotoRolloverEntry);
const useGoto401kFundsType = makeUseGoTo(() => goto('FundingV3/IRA/Rollover401kExternalFundsType'));
const useGotoDestination = makeUseGoTo((params: { externalRetirementAccountType: string }) =>
  goto('FundingV3/IRA/RolloverExpressAccountSelector', params),
);

/** Navigation to the pages that choose a rollover's accounts. */
export const useRolloverNavigators = () => ({
  gotoRolloverEntry: useGotoRolloverEntry(),
  goto401kFundsType: useGoto401kFundsType(),
  gotoRolloverDestinationAccountSelect: useGotoDestination(),
});

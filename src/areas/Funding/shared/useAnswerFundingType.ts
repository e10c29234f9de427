import { getThisYear } from '../../../core/format/newYorkDay';
import type { FundingIraState, FundingV3State } from './fundingState';
import { useFundingAccount } from './useFundingAccount';
import { useFundingFlowContext } from './useFundingFlowContext';

/** Stores how an IRA is funded, and opens the next page. Only the type "cash" uses money that is already in the IRA. */
export const useAnswerFundingType = () => {
  const { state, setState, openNextScreen } = useFundingFlowContext();
  const { banks } = useFundingAccount();

  const getSource = (isCash: boolean): Partial<FundingV3State> => {
    if (isCash) return { sourceType: 'cash', sourceId: undefined };
    return state.sourceType === 'cash' ? { sourceType: 'external', sourceId: banks[0]?.id } : {};
  };

  return (fundingType: NonNullable<FundingIraState['fundingType']>) => {
    // Missing after a rollover that was begun from here.
    const { contributionYear = getThisYear() } = state.ira ?? {};
    setState({ ...getSource(fundingType === 'cash'), ira: { fundingType, contributionYear } });
    void openNextScreen();
  };
};

import type { FundingIraState } from '../../Funding/shared/fundingState';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';

/** Returns a function that stores an answer and opens the next page. */
export const useAnswer = <Field extends keyof FundingIraState>(field: Field) => {
  const { setState, openNextScreen } = useFundingFlowContext();
  return (value: FundingIraState[Field]) => {
    setState({ ira: { [field]: value } });
    void openNextScreen();
  };
};

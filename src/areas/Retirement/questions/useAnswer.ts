import type { FundingIraState } from '../../Funding/shared/fundingState';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';

/** Gives a function that stores the answer to one question, and goes on. */
export const useAnswer = <Field extends keyof FundingIraState>(field: Field) => {
  const { setState, openNextScreen } = useFundingFlowContext();
  return (value: FundingIraState[Field]) => {
    setState({ ira: { [field]: value } });
    void openNextScreen();
  };
};

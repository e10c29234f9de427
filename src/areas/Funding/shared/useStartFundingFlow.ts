import { useMemo } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import type { JsonObject } from '../../../utils/json';
import { type FundingStart, startFundingFlow } from './startFundingFlow';
import { startSduiFundingFlow } from './startSduiFundingFlow';

export const useStartFundingFlow = () => {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      startFundingFlow: (flowType: string, params?: FundingStart) => dispatch(startFundingFlow(flowType, params)),
    }),
    [dispatch],
  );
};

export const useSduiStartFundingFlow = () => {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      startFundingFlow: (flowType: string, params?: JsonObject) => dispatch(startSduiFundingFlow(flowType, params)),
    }),
    [dispatch],
  );
};

import { goto } from '../../../core/navigation/commands';
import type { Params } from '../../../core/navigation/types';
import type { StoreState } from '../../../core/store/types';

export const startFundingFlow = (_flowType: string, _state: Params = {}) => goto('FundingV3/AccountPicker');
export const getFundingState = (_state: StoreState): { accountId?: string; ira?: { rolloverType?: string } } => ({});

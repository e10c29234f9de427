import type { Params } from '../../../core/navigation/types';
import type { StoreAction } from '../../../core/store/types';
import { tellNotBuilt } from '../../notBuilt';

export const submitRolloverIntent: () => StoreAction = tellNotBuilt('The rollover');
export const continueIRARollover: (params: Params) => StoreAction = tellNotBuilt('The rollover');
export const submitACATSTransfer: (params?: Params) => StoreAction = tellNotBuilt('The transfer of an account');
export const cancelACATSTransfer: (controlNumber: unknown) => StoreAction = tellNotBuilt('Canceling a transfer');

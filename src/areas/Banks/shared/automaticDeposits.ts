import type { StoreAction } from '../../../core/store/types';
import { notBuiltLoad } from '../../notBuilt';

export const fetchRecurringTransfers = notBuiltLoad;
export const resetRecurringTransfers = (): StoreAction => () => undefined;

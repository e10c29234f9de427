import type { StoreAction } from '../../../core/store/types';
import { notBuiltLoad } from '../../notBuilt';

export const fetchAccountRequestForCurrent = notBuiltLoad;
export const clearAccountRequest = (): StoreAction => () => undefined;

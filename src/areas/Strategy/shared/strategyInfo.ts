import type { StoreState } from '../../../core/store/types';
import { notBuiltLoad } from '../../notBuilt';

export const fetchStrategyInfoSlim = notBuiltLoad;
export const isStrategyKeyValid = (_state: StoreState, strategyKey: string) => strategyKey === 'cash';

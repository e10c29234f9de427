import { goto } from '../../../core/navigation/commands';
import type { RouteParams } from '../../../core/navigation/routes';

export const gotoStrategy = (strategyKey: string, params: RouteParams['Strategy/CashV2'] = {}) =>
  strategyKey === 'cash' ? goto('Strategy/CashV2', params) : goto('Strategy', { strategyKey, ...params });

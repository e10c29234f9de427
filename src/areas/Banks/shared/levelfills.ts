import type { StoreAction } from '../../../core/store/types';
import { tellNotBuilt } from '../../notBuilt';

export const enterLevelfillFlowByAccountId: (accountId: unknown) => StoreAction = tellNotBuilt('Automatic refilling');

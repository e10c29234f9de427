import { admin } from '../../../../core/accounts/admin';
import type { StoreState } from '../../../../core/store/types';
import type { FundingV3State } from '../../shared/fundingState';
import { getIraAnswers, isIraType } from '../iraAnswers';
import type { FundingRoute } from '../routes.data';
import type { FundingRouteValidator } from './types';

const readRollover = (state: FundingV3State, store: StoreState) => {
  const ira = getIraAnswers(state, store);
  const isRollover = ira.fundingType === 'rollover';
  const from401k = isRollover && ira.retirementType === '401k';
  const hasLeft = from401k && ira.employed === false;
  const isMixed = ira.rolloverType === 'mixed';
  return {
    ...ira,
    isRollover,
    from401k,
    fromIra: isRollover && ira.retirementType === 'ira',
    /** A 401(k) can be moved only after leaving the employer. */
    hasLeft,
    isMixed,
    isSameType: ira.rolloverType !== undefined && ira.rolloverType === state.accountType,
    /** A mixed account is split over two IRAs. */
    canSplit: isMixed && admin.hasBothIRAAccounts(store),
  };
};

type Rollover = ReturnType<typeof readRollover>;

const asksExecutionType = ({ isSameType, fromIra, hasLeft }: Rollover) => isSameType && (fromIra || hasLeft);
const isDirect401k = ({ hasLeft, isSameType, executionType, canSplit }: Rollover) =>
  hasLeft && ((isSameType && executionType === 'direct') || canSplit);
const isDirectIra = ({ fromIra, isSameType, executionType }: Rollover) =>
  fromIra && isSameType && executionType === 'direct';
const isIndirect = (rollover: Rollover) => asksExecutionType(rollover) && rollover.executionType === 'indirect';
const isByWire = (rollover: Rollover) => isIndirect(rollover) && rollover.indirectMethod === 'wire';
const isMismatch = ({ isRollover, isMixed, isSameType, employed, canSplit }: Rollover) =>
  isRollover && (isMixed ? employed === false && !canSplit : !isSameType);

const when =
  (holds: (rollover: Rollover) => boolean): FundingRouteValidator =>
  (state, store) =>
    holds(readRollover(state, store));

export const fundingV3IRAValidators = {
  'FundingV3/IRA/FundingType': (state, store) => {
    const investsItsCash = getIraAnswers(state, store).fundingType === 'cash' && state.sourceType === 'cash';
    return isIraType(state.accountType) && !investsItsCash && !state.flow?.forceRecurring;
  },
  'FundingV3/IRA/RolloverRetirementType': when(({ isRollover }) => isRollover),
  'FundingV3/IRA/RolloverType': when(({ isRollover }) => isRollover),
  'FundingV3/IRA/RolloverEmployment': when(({ from401k }) => from401k),
  'FundingV3/IRA/RolloverEmployed': when(({ from401k, employed }) => from401k && employed === true),
  'FundingV3/IRA/RolloverMismatch': when(isMismatch),
  'FundingV3/IRA/RolloverExecutionType': when(asksExecutionType),
  'FundingV3/IRA/RolloverDirect401k': when(isDirect401k),
  'FundingV3/IRA/RolloverDirectIRA': when(isDirectIra),
  'FundingV3/IRA/RolloverIndirect': when(isIndirect),
  'FundingV3/IRA/RolloverWire': when(isByWire),
  'FundingV3/IRA/RolloverSuccess': when((r) => isByWire(r) || isDirectIra(r) || isDirect401k(r)),
} satisfies Partial<Record<FundingRoute, FundingRouteValidator>>;

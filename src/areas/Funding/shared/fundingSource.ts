import type { Thunk } from '../../../core/store/types';
import { isIraType } from '../engine/iraAnswers';
import { type FundingV3State, getFundingState, setFundingState } from './fundingState';

export type FundingSource = { sourceType: 'cash' } | { sourceType: 'external'; sourceId: string };

type SourceState = Pick<FundingV3State, 'sourceType' | 'sourceId'>;

/** Where the money comes from; undefined until that is settled. */
export const assertFundingSource = ({ sourceType, sourceId }: SourceState): FundingSource | undefined => {
  if (sourceType === 'cash') return { sourceType };
  return sourceType === 'external' && sourceId ? { sourceType, sourceId } : undefined;
};

/** The bank that was chosen, if it is still linked. The account's first pays only where none was. */
export const findPayingBank = <Bank extends { id: string; sourceId?: string | null }>(
  banks: Bank[],
  sourceId: string | undefined,
) => (sourceId ? banks.find((bank) => bank.id === sourceId || bank.sourceId === sourceId) : banks[0]);

/**
 * From a bank money is contributed to an IRA, cash is only invested there. A rollover remains one, whichever bank it
 * passes through.
 */
export const setFundingSource =
  (source: SourceState): Thunk =>
  (dispatch, getState) => {
    const { accountType, ira } = getFundingState(getState());
    const asksType = isIraType(accountType) && ira?.fundingType !== 'rollover';
    const fundingType = source.sourceType === 'cash' ? 'cash' : 'new';
    dispatch(setFundingState({ ...source, ...(asksType && { ira: { fundingType } }) }));
  };

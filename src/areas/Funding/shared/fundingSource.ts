import type { Thunk } from '../../../core/store/types';
import { isIraType } from '../engine/iraAnswers';
import { type FundingV3State, getFundingState, setFundingState } from './fundingState';

export type FundingSource = { sourceType: 'cash' } | { sourceType: 'external'; sourceId: string };

type SourceState = Pick<FundingV3State, 'sourceType' | 'sourceId'>;

/** Source of the money; undefined until it is chosen. */
export const assertFundingSource = ({ sourceType, sourceId }: SourceState): FundingSource | undefined => {
  if (sourceType === 'cash') return { sourceType };
  return sourceType === 'external' && sourceId ? { sourceType, sourceId } : undefined;
};

/** The chosen bank; undefined if it was unlinked. Falls back to the account's first bank only when none was chosen. */
export const findPayingBank = <Bank extends { id: string; sourceId?: string | null }>(
  banks: Bank[],
  sourceId: string | undefined,
) => (sourceId ? banks.find((bank) => bank.id === sourceId || bank.sourceId === sourceId) : banks[0]);

/**
 * Stores the source, and with it the funding type of an IRA: money from a bank is a contribution, cash is already in
 * the IRA. A rollover stays a rollover.
 */
export const setFundingSource =
  (source: SourceState): Thunk =>
  (dispatch, getState) => {
    const { accountType, ira } = getFundingState(getState());
    const asksType = isIraType(accountType) && ira?.fundingType !== 'rollover';
    const fundingType = source.sourceType === 'cash' ? 'cash' : 'new';
    dispatch(setFundingState({ ...source, ...(asksType && { ira: { fundingType } }) }));
  };

import { useSelector } from '../../../core/store/hooks';
import { getIraAnswers } from '../engine/iraAnswers';
import { getFundingState } from './fundingState';

/** What the flow knows about its IRA; for any other account nothing. */
export const useIraAnswers = () => useSelector((store) => getIraAnswers(getFundingState(store), store));

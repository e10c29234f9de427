import { useSelector } from '../../../core/store/hooks';
import { getIraAnswers } from '../engine/iraAnswers';
import { getFundingState } from './fundingState';

/** Answers about the flow's IRA; empty for any other account. */
export const useIraAnswers = () => useSelector((store) => getIraAnswers(getFundingState(store), store));

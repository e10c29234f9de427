import { useCallback, useEffect, useEffectEvent } from 'react';

import { useSelector, useStore } from '../../../core/store/hooks';
import { useNavigation, useNavigationFocus } from '../../../navigation/hooks';
import { type FundingV3State, getFundingState, setFundingState } from './fundingState';

/**
 * What a page of a flow must still know when it is drawn anew after an unlock. A new visit starts afresh, and so does
 * a page that another flow comes back to.
 */
export const usePageMemory = <Memory>(begin: (state: FundingV3State) => Memory, onBegin?: () => void) => {
  const { dispatch, getState } = useStore();
  const { key } = useNavigation().state;
  const isFocused = useNavigationFocus();
  const funding = useSelector(getFundingState);
  const kept = funding.pages?.[key] as Memory | undefined;

  const remember = useCallback(
    (change: Partial<Memory>) => {
      const state = getFundingState(getState());
      const known = (state.pages?.[key] as Memory | undefined) ?? begin(state);
      dispatch(setFundingState({ pages: { ...state.pages, [key]: { ...known, ...change } } }));
    },
    [dispatch, getState, key, begin],
  );

  const isNew = isFocused && kept === undefined;
  const start = useEffectEvent(() => {
    remember({});
    onBegin?.();
  });
  useEffect(() => {
    if (isNew) start();
  }, [isNew]);

  return [kept ?? begin(funding), remember] as const;
};

import { useEffect, useEffectEvent } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useNavigation, useNavigationFocus } from '../../../navigation/hooks';
import { type BankLinkingOptions, registerLinkingPage, linkBank, runKeyOf } from './linkBank';

/** Links a bank or renews its link, for any page that offers this. */
export const useBankLinking = (options: BankLinkingOptions) => {
  const dispatch = useDispatch();
  const pageKey = useNavigation().state.key;
  const isFocused = useNavigationFocus();
  const run = useSelector(({ plaidLink }) => plaidLink.runs[runKeyOf(pageKey, options)]);
  const getOptions = useEffectEvent(() => options);
  useEffect(() => registerLinkingPage(pageKey, () => getOptions()), [pageKey]);

  const initiate = () => void dispatch(linkBank(pageKey, options));
  const resume = useEffectEvent(initiate);
  const isExpected = isFocused && !run?.isRunning && run?.pageToContinue === pageKey;
  useEffect(() => {
    if (isExpected) resume();
  }, [isExpected]);
  return { initiate, isLoading: run?.isRunning ?? false };
};

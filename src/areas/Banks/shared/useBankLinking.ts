import { useEffect, useRef } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useNavigation } from '../../../navigation/hooks';
import { type BankLinkingOptions, linkBank, runKeyOf } from './linkBank';

/** For each page from which people link a bank, or renew the link of one. */
export const useBankLinking = (options: BankLinkingOptions) => {
  const dispatch = useDispatch();
  const pageKey = useNavigation().state.key;
  const isLoading = useSelector(({ plaidLink }) => plaidLink.runs[runKeyOf(pageKey, options)]?.isRunning ?? false);
  const page = useRef<BankLinkingOptions | null>(null);
  useEffect(() => {
    page.current = options;
    return () => {
      page.current = null;
    };
  });
  const initiate = () => void dispatch(linkBank(pageKey, options, () => page.current));
  return { initiate, isLoading };
};

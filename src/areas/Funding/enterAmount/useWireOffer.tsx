import { useState } from 'react';

import { DEFAULT_LIMITS } from '../../../core/accounts/constants';
import { promiseTimeout } from '../../../core/promiseTimeout';
import { useWireTransferRequest } from '../../Activity/shared/wireTransfer/useWireTransferContent';
import { WireTransferOptionDrawer } from '../../Activity/shared/wireTransfer/WireTransferOptionDrawer';

const PATIENCE = 5000;

/** Asks before an unusually large amount whether it shall rather come by wire. Draw the drawer from the start. */
export const useWireOffer = (accountId: string, amount: number) => {
  const [isOpen, setIsOpen] = useState(false);
  const { content, refetch } = useWireTransferRequest({ accountId, contentName: 'wireTransferOptionsDrawer' });
  const hasContent = async () => {
    if (content) return true;
    try {
      const { data } = await promiseTimeout(PATIENCE, refetch());
      return Boolean(data?.account?.ui?.wireTransfer?.wireTransferOptionsDrawer);
    } catch {
      return false;
    }
  };
  /** Goes on, or asks first. Without its texts, for which it waits a while, there is no such offer. */
  const offerOr = async (goOn: () => Promise<unknown>) => {
    if (amount <= DEFAULT_LIMITS.maximumDeposit || !(await hasContent())) await goOn();
    else setIsOpen(true);
  };
  const drawer = (
    <WireTransferOptionDrawer
      accountId={accountId}
      show={isOpen}
      amount={amount}
      setShowWireTransferOption={setIsOpen}
    />
  );
  return { offerOr, drawer };
};

import { useState } from 'react';

import { DEFAULT_LIMITS } from '../../../core/accounts/constants';
import { useWireTransferContent } from '../../Activity/shared/wireTransfer/useWireTransferContent';
import { WireTransferOptionDrawer } from '../../Activity/shared/wireTransfer/WireTransferOptionDrawer';

/** Asks before an unusually large amount whether it shall rather come by wire. Draw the drawer from the start. */
export const useWireOffer = (accountId: string, amount: number) => {
  const [isOpen, setIsOpen] = useState(false);
  const content = useWireTransferContent({ accountId, contentName: 'wireTransferOptionsDrawer' });
  // Without its texts there is no such offer, and the flow goes on.
  const isDue = amount > DEFAULT_LIMITS.maximumDeposit && Boolean(content);
  const drawer = (
    <WireTransferOptionDrawer
      accountId={accountId}
      show={isOpen}
      amount={amount}
      setShowWireTransferOption={setIsOpen}
    />
  );
  return { isDue, offer: () => setIsOpen(true), drawer };
};

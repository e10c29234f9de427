import { useState } from 'react';

import { WIRE_OFFER_THRESHOLD } from '../../../core/accounts/constants';
import { goto } from '../../../core/navigation/commands';
import { ifStillOnPage } from '../../../core/navigation/ifStillOnPage';
import { useDispatch } from '../../../core/store/hooks';
import { promiseTimeout } from '../../../utils/promiseTimeout';
import { useWireTransferRequest } from '../../Activity/shared/wireTransfer/useWireTransferContent';
import { WireTransferOptionDrawer } from '../../Activity/shared/wireTransfer/WireTransferOptionDrawer';
import { fitsBankTransfer } from '../shared/amount/rules';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

const TIMEOUT = 5000;

/** Offers a wire transfer for unusually large amounts. Keep the drawer mounted. */
export const useWireOffer = (accountId: string, amount: number) => {
  const dispatch = useDispatch();
  const { sourceType } = useFundingFlowContext().state;
  const [isOpen, setIsOpen] = useState(false);
  const { content, refetch } = useWireTransferRequest({ accountId, contentName: 'wireTransferOptionsDrawer' });
  const hasContent = async () => {
    if (content) return true;
    try {
      const { data } = await promiseTimeout(TIMEOUT, refetch());
      return Boolean(data?.account?.ui?.wireTransfer?.wireTransferOptionsDrawer);
    } catch {
      return false;
    }
  };
  /** Offers the wire transfer or continues. Skips the offer if its texts don't load in time. */
  const offerOrContinue = async (onContinue: () => Promise<unknown>) => {
    const moveOn = dispatch(ifStillOnPage());
    if (amount <= WIRE_OFFER_THRESHOLD) await onContinue();
    else if (await hasContent()) setIsOpen(true);
    else if (fitsBankTransfer(amount, sourceType)) await dispatch(moveOn(() => onContinue()));
    else dispatch(moveOn(goto('MoneyMovements/WireTransfer')));
  };
  const drawer = (
    <WireTransferOptionDrawer
      accountId={accountId}
      show={isOpen}
      amount={amount}
      setShowWireTransferOption={setIsOpen}
    />
  );
  return { offerOrContinue, drawer };
};

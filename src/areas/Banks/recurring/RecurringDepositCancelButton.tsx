import { useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { automaticDeposits } from './automaticDeposits';

export type DeletionOptions = {
  /** Called after each attempt. */
  onPressCallback?: () => void;
  /** Opens the home instead of the list after a deposit was deleted. */
  goHomeAfterCanceling?: boolean;
};

type CancelDrawerProps = DeletionOptions & {
  recurringTransferId: string;
  showCancelDrawer: boolean;
  setShowCancelDrawer: (show: boolean) => void;
  isLevelfill: boolean;
};

/** Deletes a recurring transfer, after a confirmation. */
export const RecurringDepositCancelButton = ({
  recurringTransferId,
  showCancelDrawer,
  setShowCancelDrawer,
  onPressCallback,
  goHomeAfterCanceling = false,
  isLevelfill,
}: CancelDrawerProps) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const [isDeleting, setIsDeleting] = useState(false);
  // Read from the store: a lock resets this drawer's own state while the request goes on.
  const isSending = useSelector((state) => automaticDeposits.inFlight(state));
  const isRunning = isDeleting || isSending;
  const close = () => setShowCancelDrawer(false);

  const remove = async () => {
    void trackEvent('tapped-confirm-disable-recurring');
    setIsDeleting(true);
    await dispatch(automaticDeposits.deleteRecurringTransfer(recurringTransferId, isLevelfill, goHomeAfterCanceling));
    setIsDeleting(false);
    close();
    onPressCallback?.();
  };

  return (
    <Drawer show={showCancelDrawer} onDismiss={close}>
      <Drawer.Header title={isLevelfill ? 'Delete Levelfill' : 'Delete Recurring Investment'} />
      <Drawer.Text>
        Investing regularly is one of the most effective ways to grow wealth. Are you sure you want to cancel this
        recurring investment?
      </Drawer.Text>
      <Spacer.V spacing={6} />
      <Buttons.Primary active={!isRunning} text="Keep Growing" onPress={close} />
      <Spacer.V spacing={4} />
      <Buttons.Text
        text="Delete"
        textColor="text.primary"
        paddingVertical={16}
        loading={isRunning}
        onPress={() => void remove()}
      />
    </Drawer>
  );
};

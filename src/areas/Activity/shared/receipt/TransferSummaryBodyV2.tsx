import { useState } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { TransactionAllocationInfo } from '../allocation/TransactionAllocationInfo';
import { OrderDetailsV2 } from '../timeline/OrderDetails';
import { TransferTimeline } from '../timeline/TransferTimeline';
import { type Receipt, RECEIPT_SCREEN } from './receipt';
import { MovementId, StepsAndDetails } from './TransferSummaryBody';

type TransferSummaryBodyV2Props = { accountId: string; movementId: string; data: Receipt };

/** Receipt of a recurring deposit: the allocation comes first, the steps are in a drawer. */
export const TransferSummaryBodyV2 = ({ accountId, movementId, data }: TransferSummaryBodyV2Props) => {
  const track = useTrackEvent();
  const [openDrawer, setOpenDrawer] = useState<'timeline' | 'allocation'>();
  const close = () => setOpenDrawer(undefined);
  const { allocationDetails, transactionDetails } = data;

  const explain = () => {
    void track('tapped-dynamic-recurring-investment-explainer');
    setOpenDrawer('allocation');
  };
  return (
    <>
      {allocationDetails && transactionDetails ? (
        <>
          <OrderDetailsV2 {...allocationDetails} onPress={explain} />
          <Spacer.V spacing={6} />
          <OrderDetailsV2 {...transactionDetails} onPress={() => setOpenDrawer('timeline')} />
        </>
      ) : (
        <StepsAndDetails data={data} />
      )}
      <Spacer.V spacing={2} />
      <MovementId movementId={movementId} />
      <Drawer show={openDrawer === 'timeline'} onDismiss={close} title="Transaction Timeline" closeButtonType="Done">
        <TransferTimeline timelineSteps={data.timelineSteps ?? []} currentScreen={RECEIPT_SCREEN} />
        <Spacer.V spacing={8} />
      </Drawer>
      <Drawer
        show={openDrawer === 'allocation'}
        onDismiss={close}
        label="Allocation"
        closeButtonType="Done"
        childrenPadding={1}
      >
        <TransactionAllocationInfo movementId={movementId} accountId={accountId} onAssetPressCallback={close} />
      </Drawer>
    </>
  );
};

import { useState } from 'react';
import { View } from 'react-native';

import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { DisclaimerCashAPYModal } from './DisclaimerCashAPYModal';
import { WithdrawalOrderDetail } from './receipt/WithdrawalOrderDetail';

const CashRate = () => {
  const [show, setShow] = useState(false);
  const close = () => setShow(false);
  return (
    <>
      <VDLButton variant="secondary" text="What cash earns" onPress={() => setShow(true)} />
      <DisclaimerCashAPYModal accountId="" show={show} onAgree={close} onDismiss={close} />
    </>
  );
};

const Orders = () => (
  <View>
    {['completed', 'executing', 'queued', 'delayed'].map((status, idx) => (
      <WithdrawalOrderDetail
        key={status}
        {...{ status, idx }}
        symbol="CNA"
        name="Argent"
        price={17.28}
        quantity={18.6}
      />
    ))}
  </View>
);

export const examples = { CashRate, Orders };

import { View } from 'react-native';

import { WithdrawalOrderDetail } from './WithdrawalOrderDetail';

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

export const examples = { Orders };

import type { Ref } from 'react';

import type { ShakeHandle } from '../../../../design/widgets/animations/Shakeable';
import { useFundingAccount } from '../../shared/useFundingAccount';
import { PickerWithOptionsList } from './PickerWithOptionsList';
import { useInvestmentDestination, useInvestmentDestinationOptions } from './useInvestmentDestination';

export const ChooseInvestmentDestination = ({ ref }: { ref?: Ref<ShakeHandle> }) => {
  const [accountId, setSelectedAccount] = useInvestmentDestination();
  const options = useInvestmentDestinationOptions(accountId);
  const { account } = useFundingAccount();
  return (
    <PickerWithOptionsList
      ref={ref}
      eyebrow="To"
      drawerTitle="Invest To"
      title={options.find(({ isSelected }) => isSelected)?.title ?? account?.accountLabel ?? 'Loading...'}
      options={options}
      onOptionSelected={setSelectedAccount}
    />
  );
};

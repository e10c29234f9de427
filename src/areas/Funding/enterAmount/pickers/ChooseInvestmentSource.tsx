import type { Ref } from 'react';

import type { ShakeHandle } from '../../../../design/widgets/animations/Shakeable';
import { useFundingAccount } from '../../shared/useFundingAccount';
import { AddBankItem } from './AddBankItem';
import { PickerWithOptionsList } from './PickerWithOptionsList';
import { useInvestmentSource, useInvestmentSourceOptions } from './useInvestmentSource';

export const ChooseInvestmentSource = ({ ref }: { ref?: Ref<ShakeHandle> }) => {
  const { selected, set, type } = useInvestmentSource();
  const { options, isLoading } = useInvestmentSourceOptions(selected);
  const { bankAccount, sourceLabel } = useFundingAccount();
  const hasBank = Boolean(bankAccount) || options.some(({ value }) => value.sourceType === 'external');
  const missing = type === 'external' && !hasBank ? 'Link Bank' : 'Choose';
  // Where the options can't be had, the source is still the same.
  const title = options.find(({ isSelected }) => isSelected)?.title || (selected && sourceLabel) || missing;
  return (
    <PickerWithOptionsList
      ref={ref}
      eyebrow="From"
      drawerTitle="Invest From"
      title={isLoading ? 'Loading...' : title}
      options={options}
      onOptionSelected={set}
      ExtraDrawerContent={!hasBank && <AddBankItem />}
    />
  );
};

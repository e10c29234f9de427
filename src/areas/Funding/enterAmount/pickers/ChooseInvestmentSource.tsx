import type { Ref } from 'react';

import type { ShakeHandle } from '../../../../design/widgets/animations/Shakeable';
import { AddBankItem } from './AddBankItem';
import { PickerWithOptionsList } from './PickerWithOptionsList';
import { useInvestmentSource, useInvestmentSourceOptions } from './useInvestmentSource';

export const ChooseInvestmentSource = ({ ref }: { ref?: Ref<ShakeHandle> }) => {
  const { selected, set, type } = useInvestmentSource();
  const { options, isLoading } = useInvestmentSourceOptions(selected);
  const hasBank = options.some(({ value }) => value.sourceType === 'external');
  const title = options.find(({ isSelected }) => isSelected)?.title;
  const missing = type === 'external' && !hasBank ? 'Link Bank' : 'Choose';
  return (
    <PickerWithOptionsList
      ref={ref}
      eyebrow="From"
      drawerTitle="Invest From"
      title={isLoading ? 'Loading...' : (title ?? missing)}
      options={options}
      onOptionSelected={set}
      ExtraDrawerContent={!hasBank && <AddBankItem />}
    />
  );
};

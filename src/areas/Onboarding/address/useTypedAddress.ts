import { useMemo } from 'react';

import { type AddressFields, useAddressCheck } from '../../../core/validation/useAddress';
import { usePageMemory } from '../../../navigation/pageMemory';
import { emptyAddress } from './addressState';

const begin = (): { typed: Partial<AddressFields> } => ({ typed: {} });

/** Stored address with the typed changes, which outlive the lock. */
export const useTypedAddress = (stored: Partial<AddressFields> | null, key?: string) => {
  const [{ typed }, remember] = usePageMemory(begin, { key });
  const address = useMemo(() => ({ ...emptyAddress, ...stored, ...typed }), [stored, typed]);
  const setAddressField = (field: keyof AddressFields, text: string) =>
    remember({ typed: { ...typed, [field]: text } });
  return { address, ...useAddressCheck(address), setAddressField };
};

import { useCallback, useEffect, useState } from 'react';

export interface AddressFields {
  line1: string;
  line2: string;
  city: string;
  /** Two-letter code. */
  state: string;
  zipCode: string;
}

const emptyAddress: AddressFields = { line1: '', line2: '', city: '', state: '', zipCode: '' };

const checks: Record<keyof AddressFields, (text: string) => boolean> = {
  line1: (text) => text !== '',
  line2: () => true,
  city: (text) => text !== '',
  state: (text) => text.length >= 2,
  zipCode: (text) => /^[0-9]{5}$/.test(text),
};

const messages: [field: keyof AddressFields, message: string][] = [
  ['line1', 'Street Address is required'],
  ['city', 'City is required'],
  ['state', 'State is required'],
  ['zipCode', 'Zip Code must match the format #####'],
];

export const isValidAddressField = (field: string, text?: string | null) =>
  Object.hasOwn(checks, field) && checks[field as keyof AddressFields]((text ?? '').trim());

/** Validation errors of an address form. `canSubmit` is false until the first check. */
export const useAddressCheck = (address: AddressFields) => {
  const [checked, setChecked] = useState<AddressFields>();
  // oxlint-disable-next-line react/set-state-in-effect -- show no message on the first render
  useEffect(() => setChecked(address), [address]);
  const failed = checked ? messages.filter(([field]) => !isValidAddressField(field, checked[field])) : [];
  const errors = failed.map(([, message]) => message);
  return { errors, canSubmit: checked !== undefined && errors.length === 0 };
};

/** State and validation of an address form. */
export const useAddress = (initial?: Partial<AddressFields>) => {
  const [address, setAddress] = useState<AddressFields>({ ...emptyAddress, ...initial });
  const setAddressField = useCallback(
    (field: keyof AddressFields, text: string) => setAddress((current) => ({ ...current, [field]: text })),
    [],
  );
  return { address, ...useAddressCheck(address), setAddressField };
};

import { useState } from 'react';

import { POST, type Reply } from '../../../core/rest/client';
import { inSession } from '../../../core/session';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import type { AddressFields } from '../../../core/validation/useAddress';

/** The address lines can be missing when the address is valid as it is. */
type Validation = Reply & Partial<AddressFields>;

type Outcome =
  | { recommendedAddress: AddressFields; error?: undefined }
  | { recommendedAddress?: undefined; error: unknown };

const streetOf = ({ line1, line2 }: AddressFields) => `${line1.trim()} ${(line2 ?? '').trim()}`.trim();

/** Treats an apartment on the first line and on the second as equal. */
export const doAddressesMatch = (one: AddressFields, other: AddressFields) =>
  ((one.line1 === other.line1 && one.line2 === other.line2) || streetOf(one) === streetOf(other)) &&
  one.city === other.city &&
  one.state === other.state &&
  one.zipCode === other.zipCode;

const validate = async (address: AddressFields): Promise<Outcome> => {
  try {
    const { success, errorMsg, line1, line2, city, state, zipCode } = await inSession(
      POST<Validation>('/profile/address/validate', { address }, SAFE_TO_RETRY),
    );
    if (!success) return { error: new Error(errorMsg) };
    if (!line1 || !city || !state || !zipCode) return { recommendedAddress: address };
    return { recommendedAddress: { line1, line2: line2 || '', city, state, zipCode } };
  } catch (error) {
    return { error };
  }
};

/** Loads the service's spelling of an address. */
export const useRecommendedAddress = () => {
  const [isFetching, setIsFetching] = useState(false);
  const fetch = async (address: AddressFields) => {
    setIsFetching(true);
    const outcome = await validate(address);
    setIsFetching(false);
    return outcome;
  };
  return { fetch, isFetching };
};

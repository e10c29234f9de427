import { useState } from 'react';

import { POST, type Reply } from '../../../core/rest/client';
import { inSession } from '../../../core/session';
import { MAY_REPEAT } from '../../../core/timeLimits';
import type { AddressFields } from '../../../core/validation/useAddress';

/** For an address that is right as it is, the service may leave out its lines. */
type Validation = Reply & Partial<AddressFields>;

type Outcome =
  | { recommendedAddress: AddressFields; error?: undefined }
  | { recommendedAddress?: undefined; error: unknown };

const streetOf = ({ line1, line2 }: AddressFields) => `${line1.trim()} ${(line2 ?? '').trim()}`.trim();

/** The flat may stand on a line of its own or not. */
export const doAddressesMatch = (one: AddressFields, other: AddressFields) =>
  ((one.line1 === other.line1 && one.line2 === other.line2) || streetOf(one) === streetOf(other)) &&
  one.city === other.city &&
  one.state === other.state &&
  one.zipCode === other.zipCode;

const validate = async (address: AddressFields): Promise<Outcome> => {
  try {
    const { success, errorMsg, line1, line2, city, state, zipCode } = await inSession(
      POST<Validation>('/profile/address/validate', { address }, MAY_REPEAT),
    );
    if (!success) return { error: new Error(errorMsg) };
    if (!line1 || !city || !state || !zipCode) return { recommendedAddress: address };
    return { recommendedAddress: { line1, line2: line2 || '', city, state, zipCode } };
  } catch (error) {
    return { error };
  }
};

/** Asks the service for the right spelling of an address. */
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

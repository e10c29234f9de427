import type { ProfileRecord } from '../../../core/accounts/records';
import type { AddressFields } from '../../../core/validation/useAddress';

type KnownAddress = { [Field in keyof AddressFields]?: string | null };

/** Converts an address from the service to form fields. Only the first five digits of a zip code are used. */
export const toAddressFields = ({ line1, line2, city, state, zipCode }: KnownAddress = {}): AddressFields => ({
  line1: line1 ?? '',
  line2: line2 ?? '',
  city: city ?? '',
  state: state ?? '',
  zipCode: (zipCode ?? '').slice(0, 5),
});

export const addressOf = ({ address }: ProfileRecord) => toAddressFields((address ?? undefined) as KnownAddress);

const joinParts = (separator: string, ...parts: string[]) => parts.filter(Boolean).join(separator);

/** Address in two lines, without empty parts. */
export const addressText = (address?: KnownAddress | null) => {
  const { line1, line2, city, state, zipCode } = toAddressFields(address ?? {});
  return joinParts('\n', joinParts(' ', line1, line2), joinParts(', ', city, joinParts(' ', state, zipCode)));
};

import type { AddressFields } from '../../../core/validation/useAddress';

/** Parses "street, city, state ZIP, country". Missing parts stay empty. */
export const splitAddress = (line: string): AddressFields => {
  const [line1 = '', city = '', region = ''] = line.split(',').map((piece) => piece.trim());
  const [state = '', zipCode = ''] = region.split(' ');
  return { line1, line2: '', city, state, zipCode };
};

import { Platform, type TextInputProps } from 'react-native';

import { ownValue } from '../utils/json';

type Autofill = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/** The same field type has different names in browsers, on Android and on iPhones. */
const fieldType = (
  inBrowsers: string,
  onAndroid: TextInputProps['autoComplete'],
  textContentType: TextInputProps['textContentType'],
): Autofill => ({
  autoComplete: Platform.OS === 'web' ? (inBrowsers as TextInputProps['autoComplete']) : onAndroid,
  textContentType,
});

const address = {
  line1: fieldType('address-line1', 'street-address', 'streetAddressLine1'),
  line2: fieldType('address-line2', 'postal-address-unit', 'streetAddressLine2'),
  city: fieldType('address-level2', 'postal-address-locality', 'addressCity'),
  state: fieldType('address-level1', 'postal-address-region', 'addressState'),
  zipCode: fieldType('postal-code', 'postal-code', 'postalCode'),
};

/** Props for text fields that let the device or browser offer a saved value. */
export const autofill = {
  name: fieldType('name', 'name', 'name'),
  birthday: fieldType('bday', 'birthdate-full', 'birthdate'),
  phone: fieldType('tel', 'tel', 'telephoneNumber'),
  // With correction off, iPhones may not offer the code. They leave its digits as they are.
  textMessageCode: { autoComplete: 'one-time-code', autoCorrect: undefined } as const,
  // Android has no names for these.
  employer: fieldType('organization', undefined, 'organizationName'),
  jobTitle: fieldType('organization-title', undefined, 'jobTitle'),
  ...address,
};

/** Autofill props for a form field with a path such as "#/address/city". */
export const addressAutofill = (place: string | null | undefined): Autofill | undefined => {
  return ownValue(address, place?.split('/').pop() ?? '');
};

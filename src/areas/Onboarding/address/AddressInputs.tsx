import { Fragment, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import type { AddressFields } from '../../../core/validation/useAddress';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { autofill } from '../../../platform/autofill';

const fields: { field: keyof AddressFields; name: string }[] = [
  { field: 'line1', name: 'Street Address' },
  { field: 'line2', name: 'Apt/Floor' },
  { field: 'city', name: 'City' },
  { field: 'state', name: 'State' },
  { field: 'zipCode', name: '5 Digit Zip Code' },
];

type AddressInputsProps = {
  address: AddressFields;
  onChange: (field: keyof AddressFields, text: string) => void;
  onSubmit?: () => void;
};

/** Address fields. The return key moves the focus to the next one. */
export const AddressInputs = ({ address, onChange, onSubmit }: AddressInputsProps) => {
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  return fields.map(({ field, name }, index) => {
    const isLast = index === fields.length - 1;
    return (
      <Fragment key={field}>
        {index > 0 && <Spacer.V spacing={4} />}
        <VelorInput_DEPRECATED
          ref={(input) => {
            inputs.current[index] = input;
          }}
          label={name}
          {...autofill[field]}
          value={address[field]}
          autoCapitalize="words"
          keyboardType={isLast ? 'numeric' : undefined}
          returnKeyType={isLast ? 'done' : 'next'}
          submitBehavior={isLast ? undefined : 'submit'}
          onChange={({ text }) => onChange(field, text)}
          onSubmitEditing={() => (isLast ? onSubmit?.() : inputs.current[index + 1]?.focus())}
        />
      </Fragment>
    );
  });
};

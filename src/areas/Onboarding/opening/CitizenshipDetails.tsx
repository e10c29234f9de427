import { useState } from 'react';

import { formatDateYearFirst } from '../../../core/format/dateOfBirth';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { Select } from '../../../design/widgets/select/Select';
import { usePageMemory } from '../../../navigation/pageMemory';
import { AnswerForm } from '../shared/AnswerForm';
import { TaxNote } from '../shared/notes';
import { unitedStates } from './countries';
import { CountrySelect } from './CountrySelect';
import { checkExpiry, toTypedDate } from './dates';
import { openAccount } from './openAccount';
import type { Citizenship, CitizenshipStatus, Country } from './openAccountState';
import { citizenshipStatuses, findOption, visaTypes } from './options';

const NOT_A_DATE = 'Please enter a valid date in MM/DD/YYYY format';

type Form = {
  status: CitizenshipStatus;
  citizenshipCountry: Country;
  birthCountry: Country;
  visaType: string;
  /** Typed as MMDDYYYY. */
  expiry: string;
  /** Last valid expiry, in the stored format. */
  accepted: string | null;
  error: string;
};

const formOf = (record: Citizenship): Form => {
  const expiry = toTypedDate(record.visaExpiry);
  return {
    status: record.citizenship || 'citizen',
    citizenshipCountry: record.citizenshipCountry ?? unitedStates,
    birthCountry: record.birthCountry ?? unitedStates,
    visaType: record.visaType ?? visaTypes[0]!.value,
    expiry,
    accepted: null,
    error: '',
    ...(expiry && validateExpiry(expiry)),
  };
};

const validateExpiry = (expiry: string): Partial<Form> => {
  const { isComplete, isValid, isLater } = checkExpiry(expiry);
  if (!isComplete) return { error: NOT_A_DATE };
  if (!isLater) return { error: 'Your visa cannot be expired.' };
  return isValid ? { error: '', accepted: formatDateYearFirst(expiry) } : { error: NOT_A_DATE };
};

const isForeign = (status: CitizenshipStatus) => status === 'visa' || status === 'greencard';

const recordOf = ({ status, citizenshipCountry, birthCountry, visaType, accepted }: Form): Citizenship => {
  const isVisa = status === 'visa';
  return {
    citizenship: status,
    citizenshipCountry: isForeign(status) ? citizenshipCountry : null,
    birthCountry: isForeign(status) ? birthCountry : null,
    visaType: isVisa ? visaType : null,
    visaExpiry: isVisa ? accepted : null,
  };
};

const isSame = (a: Citizenship, b: Citizenship) => JSON.stringify(toList(a)) === JSON.stringify(toList(b));
const toList = ({ citizenship, citizenshipCountry, birthCountry, visaType, visaExpiry }: Citizenship) => [
  citizenship,
  citizenshipCountry?.cca2,
  birthCountry?.cca2,
  visaType,
  visaExpiry,
];

/** Form, and the stored record that it started from. */
type Memory = { form: Form; basis: Citizenship };

const begin = ({ openAccount: { citizenship } }: StoreState): Memory => ({
  form: formOf(citizenship),
  basis: citizenship,
});

/** Form state. Starts again from the stored record when another page has changed that. */
const useCitizenshipForm = () => {
  const record = useSelector((state) => state.openAccount.citizenship);
  const [{ form: kept, basis }, remember] = usePageMemory(begin);
  const form = record === basis || isSame(record, recordOf(kept)) ? kept : formOf(record);
  const change = (changes: Partial<Form>) => remember({ form: { ...form, ...changes }, basis: record });
  return [form, change] as const;
};

export const CitizenshipDetails = () => {
  const dispatch = useDispatch();
  const [form, change] = useCitizenshipForm();
  const isVisa = form.status === 'visa';
  const [wasBlurred, setWasBlurred] = useState(false);
  const showsError = isVisa && (wasBlurred || form.expiry.length === 8);
  const isReady = !isVisa || (form.accepted !== null && !form.error);
  const submit = () =>
    dispatch(
      form.status === 'other' ? openAccount.goToCitizenshipFailure() : openAccount.setEntireCitizenship(recordOf(form)),
    );

  return (
    <AnswerForm
      title="Citizenship"
      errors={showsError ? [form.error] : []}
      button={{ text: 'Next', status: isReady ? 'active' : 'disabled', onPress: submit }}
    >
      <Select
        name="citizenship"
        label="Citizenship Status"
        options={citizenshipStatuses}
        selected={findOption(citizenshipStatuses, form.status)}
        onSelect={({ value }) => change({ status: value })}
      />
      {isVisa && (
        <Select
          name="visaType"
          label="Visa Type"
          options={visaTypes}
          selected={findOption(visaTypes, form.visaType)}
          onSelect={({ value }) => change({ visaType: value })}
        />
      )}
      {isVisa && (
        <>
          <VelorText.Caption color="text.primary">Visa Expiration</VelorText.Caption>
          <Spacer.V spacing={4} />
          <VelorInput_DEPRECATED.MaskedDOB
            value={form.expiry}
            inputProps={{ accessibilityLabel: 'Visa Expiration' }}
            onChange={({ rawValue }) => change({ expiry: rawValue, ...validateExpiry(rawValue) })}
            onLeave={() => setWasBlurred(form.expiry !== '')}
          />
        </>
      )}
      {isForeign(form.status) && (
        <CountrySelect
          label="Citizenship Country"
          selected={form.citizenshipCountry}
          onSelect={(citizenshipCountry) => change({ citizenshipCountry })}
        />
      )}
      {isForeign(form.status) && (
        <CountrySelect
          label="Birth Country"
          selected={form.birthCountry}
          onSelect={(birthCountry) => change({ birthCountry })}
        />
      )}
      <TaxNote color="icon.accent" />
    </AnswerForm>
  );
};

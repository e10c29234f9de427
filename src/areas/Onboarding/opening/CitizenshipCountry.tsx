import { useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { AnswerForm } from '../shared/AnswerForm';
import { CountrySelect } from './CountrySelect';
import { unitedStates } from './countries';
import { openAccount } from './openAccount';

export const CitizenshipCountry = () => {
  const dispatch = useDispatch();
  const stored = useSelector((state) => state.openAccount.citizenship);
  const [citizenshipCountry, setCitizenshipCountry] = useState(stored.citizenshipCountry ?? unitedStates);
  const [birthCountry, setBirthCountry] = useState(stored.birthCountry ?? unitedStates);
  return (
    <AnswerForm
      title="Citizenship"
      button={{
        text: 'Next',
        status: 'active',
        onPress: () => dispatch(openAccount.setCitizenshipCountries(citizenshipCountry, birthCountry)),
      }}
    >
      <CountrySelect label="Citizenship Country" selected={citizenshipCountry} onSelect={setCitizenshipCountry} />
      <CountrySelect label="Birth Country" selected={birthCountry} onSelect={setBirthCountry} />
    </AnswerForm>
  );
};

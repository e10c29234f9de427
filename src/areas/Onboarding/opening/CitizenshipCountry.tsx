import { useDispatch } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { usePageMemory } from '../../../navigation/pageMemory';
import { AnswerForm } from '../shared/AnswerForm';
import { unitedStates } from './countries';
import { CountrySelect } from './CountrySelect';
import { openAccount } from './openAccount';

const begin = ({ openAccount: { citizenship } }: StoreState) => ({
  citizenshipCountry: citizenship.citizenshipCountry ?? unitedStates,
  birthCountry: citizenship.birthCountry ?? unitedStates,
});

export const CitizenshipCountry = () => {
  const dispatch = useDispatch();
  const [{ citizenshipCountry, birthCountry }, remember] = usePageMemory(begin);
  return (
    <AnswerForm
      title="Citizenship"
      button={{
        text: 'Next',
        status: 'active',
        onPress: () => dispatch(openAccount.setCitizenshipCountries(citizenshipCountry, birthCountry)),
      }}
    >
      <CountrySelect
        label="Citizenship Country"
        selected={citizenshipCountry}
        onSelect={(country) => remember({ citizenshipCountry: country })}
      />
      <CountrySelect
        label="Birth Country"
        selected={birthCountry}
        onSelect={(country) => remember({ birthCountry: country })}
      />
    </AnswerForm>
  );
};

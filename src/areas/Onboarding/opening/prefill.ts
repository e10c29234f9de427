import { emptyAddress } from '../address/addressState';
import { findCountry } from './countries';
import type { Answers } from './openAccountState';

/** Answers of an earlier application. Each can be missing. */
export type EarlierProfile = Partial<
  Pick<Answers, 'address' | 'birthday' | 'employmentStatus' | 'employerInfo' | 'phone' | 'goalRetirementAge'> & {
    citizenship: Answers['citizenship']['citizenship'];
    birthCountry: string;
    citizenshipCountry: string;
    visaType: string | null;
    visaExpiry: string | null;
  }
>;

/** Initial answers, without the Social Security number, which is always asked for. */
export const getInputsFrom = (profile: EarlierProfile, { address, accountType }: Answers): Partial<Answers> => ({
  address: profile.address ?? address ?? emptyAddress,
  accountType,
  birthday: profile.birthday ?? '',
  citizenship: {
    birthCountry: findCountry(profile.birthCountry),
    citizenshipCountry: findCountry(profile.citizenshipCountry),
    citizenship: profile.citizenship ?? '',
    visaExpiry: profile.visaExpiry ?? null,
    visaType: profile.visaType ?? null,
  },
  employmentStatus: profile.employmentStatus ?? '',
  employerInfo: profile.employerInfo ?? null,
  phone: profile.phone ?? '',
  ssn: '',
  goalRetirementAge: profile.goalRetirementAge ?? null,
});

import { emptyAddress } from '../address/addressState';
import type { Answers, OpenAccountState } from './openAccountState';

/** Request body of an application. */
export const getProfileOf = ({ citizenship: record, disclosures, ...answers }: Answers) => ({
  address: answers.address ?? emptyAddress,
  accountType: answers.accountType || null,
  ...(record.birthCountry && { birthCountry: record.birthCountry.cca2 }),
  birthday: answers.birthday || '',
  citizenship: record.citizenship,
  ...(record.citizenshipCountry && { citizenshipCountry: record.citizenshipCountry.cca2 }),
  ...(disclosures && Object.keys(disclosures).length > 0 && { disclosures }),
  employmentStatus: answers.employmentStatus || '',
  ...(answers.employerInfo && {
    employerInfo: { jobTitle: answers.employerInfo.jobTitle, employerName: answers.employerInfo.employerName },
  }),
  phone: answers.phone || '',
  ssn: answers.ssn || '',
  ...(record.visaType && { visaType: record.visaType }),
  ...(record.visaExpiry && { visaExpiry: record.visaExpiry }),
  goalRetirementAge: answers.goalRetirementAge ?? null,
});

export type Profile = ReturnType<typeof getProfileOf>;

export const isGoalAgeMissing = ({ accountType, goalRetirementAge }: Profile) =>
  accountType !== 'individual' && !goalRetirementAge;

/** An earlier application without an address fills in empty lines. */
export const isAddressMissing = ({ hasAutopopulated, address }: OpenAccountState) =>
  hasAutopopulated && !address?.line1.trim();

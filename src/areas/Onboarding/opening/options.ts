import type { CitizenshipStatus, EmploymentStatus } from './openAccountState';

/** Selectable answer with its texts. */
export type Option<Value = string> = { value: Value; label: string; subtitle?: string };

export const citizenshipStatuses: Option<CitizenshipStatus>[] = [
  { value: 'citizen', label: 'U.S. Citizen' },
  { value: 'greencard', label: 'Green Card Holder' },
  { value: 'visa', label: 'Visa Holder' },
  { value: 'other', label: 'Other' },
];

export const visaTypes: Option[] = [
  { value: 'F1', label: 'F-1' },
  { value: 'H1B', label: 'H-1B' },
  { value: 'L1', label: 'L-1' },
  { value: 'O1', label: 'O-1' },
  { value: 'G4', label: 'G-4' },
  { value: 'E1', label: 'E-1' },
  { value: 'E2', label: 'E-2' },
  { value: 'E3', label: 'E-3' },
  { value: 'TN1', label: 'TN-1' },
];

export const employmentStatuses: Option<EmploymentStatus>[] = [
  { value: 'employed', label: 'Employed' },
  { value: 'student', label: 'Student' },
  { value: 'unemployed', label: 'Unemployed' },
  { value: 'retired', label: 'Retired' },
];

export const accountKinds: Option<'individual' | 'ira'>[] = [
  { value: 'individual', label: 'Individual Investing', subtitle: 'Build wealth for the long-term.' },
  {
    value: 'ira',
    label: 'Retirement',
    subtitle: 'Open a Roth or Traditional IRA or transfer an existing one.',
  },
];

export const iraKinds: Option<'ira_traditional' | 'ira_roth'>[] = [
  {
    value: 'ira_traditional',
    label: 'Traditional IRA',
    subtitle: 'Deduct contributions from your tax bill today, but pay taxes on withdrawals at retirement.',
  },
  {
    value: 'ira_roth',
    label: 'Roth IRA',
    subtitle: "Contributions aren't tax-deductible today, but withdrawals are tax-free at retirement.",
  },
];

export const goalRetirementAges: Option[] = Array.from({ length: 55 }, (_, index) => {
  const age = String(index + 45);
  return { value: age, label: age };
});

export const findOption = <Value>(options: Option<Value>[], value: unknown) =>
  options.find((option) => option.value === value);

/** Label of an answer, undefined for an unknown value. */
export const labelOf = (options: Option<unknown>[], value: unknown) => findOption(options, value)?.label ?? '';

/** Converts options to the rows of a question page. */
export const toAnswers = <Value>(options: Option<Value>[]) =>
  options.map(({ value, label, subtitle }) => ({ value, props: { title: label, ...(subtitle && { subtitle }) } }));

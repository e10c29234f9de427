import { formatDateYearFirst } from '../../../core/format/dateOfBirth';

export type MFAEntries = { code: string; birthday: string; ssn: string };

export const noEntries: MFAEntries = { code: '', birthday: '', ssn: '' };

/** What the service gets to check; empty while something is missing. */
export const codeOf = ({ code, birthday, ssn }: MFAEntries) => {
  // Apps and mails write codes in groups.
  const digits = code.replaceAll(/\s/g, '');
  if (digits) return digits;
  return ssn.length === 4 && birthday.length === 8 ? `${ssn},${formatDateYearFirst(birthday)}` : '';
};

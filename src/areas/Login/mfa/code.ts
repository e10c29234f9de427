import { formatDateYearFirst } from '../../../core/format/dateOfBirth';

export type MFAEntries = { code: string; birthday: string; ssn: string };

export const emptyEntries: MFAEntries = { code: '', birthday: '', ssn: '' };

/** Code in the service's format. Empty while something is missing. */
export const codeOf = ({ code, birthday, ssn }: MFAEntries) => {
  // Codes are often shown in groups, so people type spaces.
  const digits = code.replaceAll(/\s/g, '');
  if (digits) return digits;
  return ssn.length === 4 && birthday.length === 8 ? `${ssn},${formatDateYearFirst(birthday)}` : '';
};

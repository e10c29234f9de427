import type { BankRecord } from '../../../core/accounts/records';

export const bankName = ({ label, subtitle }: BankRecord) => label || subtitle || 'your bank';

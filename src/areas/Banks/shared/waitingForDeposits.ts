import type { BankRecord } from '../../../core/accounts/records';

export const WAITING_FOR_DEPOSITS = 'Waiting for two small deposits';

/** It can't be used until their amounts were told, in the app or in the bank-linking window. */
export const isWaitingForDeposits = ({ needsVerification, plaidVerificationStatus }: BankRecord) =>
  needsVerification || plaidVerificationStatus === 'pending_manual_verification';

import { admin } from '../../../core/accounts/admin';
import type { BankRecord } from '../../../core/accounts/records';
import type { StoreAction } from '../../../core/store/types';
import { gotoVerifyMicroDeposit } from './microVerify';

export const WAITING_FOR_DEPOSITS = 'Waiting for two small deposits';

/** It can't be used until their amounts were told, in the app or in the bank-linking window. */
export const isWaitingForDeposits = ({ needsVerification, plaidVerificationStatus }: BankRecord) =>
  needsVerification || plaidVerificationStatus === 'pending_manual_verification';

/** For whoever is about to use such a bank. */
export const askToVerify = ({ title }: BankRecord) => ({
  title: 'Verify your bank',
  text: `${title ?? 'It'} can be used as soon as you confirm the two small deposits that we sent.`,
});

export const gotoVerification = ({ id, needsVerification }: BankRecord): StoreAction =>
  needsVerification ? gotoVerifyMicroDeposit() : admin.gotoBank(id);

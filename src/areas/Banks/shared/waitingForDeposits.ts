import { admin } from '../../../core/accounts/admin';
import type { BankRecord } from '../../../core/accounts/records';
import type { StoreAction } from '../../../core/store/types';
import { gotoVerifyMicroDeposit } from './microVerify';

export const WAITING_FOR_DEPOSITS = 'Waiting for two small deposits';

/** Whether the bank can't be used yet: the amounts of two small deposits must be confirmed first. */
export const isWaitingForDeposits = ({ needsVerification, plaidVerificationStatus }: BankRecord) =>
  needsVerification || plaidVerificationStatus === 'pending_manual_verification';

/** Texts that ask to confirm the deposits before the bank is used. */
export const askToVerify = ({ title }: BankRecord) => ({
  title: 'Verify your bank',
  text: `${title ?? 'It'} can be used as soon as you confirm the two small deposits that we sent.`,
});

export const gotoVerification = ({ id, needsVerification }: BankRecord): StoreAction =>
  needsVerification ? gotoVerifyMicroDeposit() : admin.gotoBank(id);

import { AccountNumber } from './AccountNumber';
import { BankAccountType } from './BankAccountType';
import { BankName } from './BankName';
import { BankToVerify } from './BankToVerify';
import { LinkSuccess } from './LinkSuccess';
import { RoutingNumber } from './RoutingNumber';
import { SmallAmounts } from './SmallAmounts';
import { VerifySuccess } from './VerifySuccess';

export const pages = {
  BankingMicroDepositType: BankAccountType,
  BankingMicroDepositBankName: BankName,
  BankingMicroDepositRoutingNumber: RoutingNumber,
  BankingMicroDepositAccountNumber: AccountNumber,
  BankingMicroDepositSuccess: LinkSuccess,
  BankingMicroDepositConfirm: BankToVerify,
  BankingMicroDepositConfirmOne: SmallAmounts,
  BankingMicroDepositConfirmSuccess: VerifySuccess,
};

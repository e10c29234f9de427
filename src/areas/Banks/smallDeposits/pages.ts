import { MicroOne } from './confirm/One';
import { Banks } from './confirm/Start';
import { MicroSuccess as ConfirmSuccess } from './confirm/Success';
import { AccountNumber } from './MicroDepositAccountNumber';
import { BankAccountType } from './MicroDepositBankAccountType';
import { BankName } from './MicroDepositBankName';
import { RoutingNumber } from './MicroDepositRoutingNumber';
import { MicroSuccess } from './MicroDepositSuccess';

export const pages = {
  BankingMicroDepositType: BankAccountType,
  BankingMicroDepositBankName: BankName,
  BankingMicroDepositRoutingNumber: RoutingNumber,
  BankingMicroDepositAccountNumber: AccountNumber,
  BankingMicroDepositSuccess: MicroSuccess,
  BankingMicroDepositConfirm: Banks,
  BankingMicroDepositConfirmOne: MicroOne,
  BankingMicroDepositConfirmSuccess: ConfirmSuccess,
};

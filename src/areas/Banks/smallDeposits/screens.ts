export const microLinkScreens = [
  'BankingMicroDepositType',
  'BankingMicroDepositBankName',
  'BankingMicroDepositRoutingNumber',
  'BankingMicroDepositAccountNumber',
  'BankingMicroDepositSuccess',
] as const;

export const microVerifyScreens = [
  'BankingMicroDepositConfirm',
  'BankingMicroDepositConfirmOne',
  'BankingMicroDepositConfirmSuccess',
] as const;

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

/** Whether the page links a new bank, by a log-in or by its numbers. */
export const isLinkingPage = (name: string) =>
  name === 'BankingPlaidStart' || microLinkScreens.some((screen) => screen === name);

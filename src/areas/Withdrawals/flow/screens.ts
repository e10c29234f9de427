export const WithdrawScreen = {
  chooseAccount: 'MoneyMovements/Withdraw/Account',
  chooseReason: 'MoneyMovements/Withdraw/Reason',
  chooseStrategy: 'MoneyMovements/Withdraw/Strategies',
  chooseDestination: 'MoneyMovements/Withdraw/Destination',
  chooseAmount: 'MoneyMovements/Withdraw/Amount',
  confirm: 'MoneyMovements/Withdraw/Confirm',
  summary: 'MoneyMovements/Withdraw/Summary',
} as const;

export const WithdrawChapter = { WithdrawMain: 'WithdrawMain', WithdrawSummary: 'WithdrawSummary' } as const;

export const withdrawScreens = Object.values(WithdrawScreen);
export const withdrawChapters = Object.values(WithdrawChapter);

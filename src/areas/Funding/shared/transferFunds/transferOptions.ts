export const TRANSFER_OPTIONS = { INVEST: 0, DEPOSIT: 1, ROLLOVER: 2, WITHDRAWAL: 3, RECURRING: 4 } as const;

export type TransferOption = (typeof TRANSFER_OPTIONS)[keyof typeof TRANSFER_OPTIONS];

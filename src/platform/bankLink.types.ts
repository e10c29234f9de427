type BankLinkError = { errorCode?: string; errorMessage?: string };

export type BankLinkSuccess = {
  publicToken: string;
  metadata: {
    /** `mask`: last digits of the account number. */
    accounts: { id: string; name?: string; mask?: string; verificationStatus?: string }[];
    metadataJson?: string;
  };
};

/** Without an error, the investor closed the window. */
export type BankLinkExit = { error?: BankLinkError | null };

export type BankLinkEvent = { eventName: string; metadata: object };

/** Callbacks of the window: events, then exactly one success or exit. */
export interface BankLinkRun {
  tokenConfig: { token: string; noLoadingState: boolean };
  /** Asked once the window has loaded. If it may no longer open, the run ends with an exit. */
  mayOpen: () => boolean;
  onSuccess: (success: BankLinkSuccess) => void;
  onExit: (exit: BankLinkExit) => void;
  onEvent: (event: BankLinkEvent) => void;
}

/** Resolves when the window is open, and rejects if it can't open. */
export type OpenBankLink = (run: BankLinkRun) => Promise<void>;

type BankLinkError = { errorCode?: string; errorMessage?: string };

export type BankLinkSuccess = {
  publicToken: string;
  metadata: {
    /** The mask is the end of its number. */
    accounts: { id: string; name?: string; mask?: string; verificationStatus?: string }[];
    metadataJson?: string;
  };
};

/** Without an error: the investor closed the window. */
export type BankLinkExit = { error?: BankLinkError | null };

export type BankLinkEvent = { eventName: string; metadata: object };

/** What the window tells on its way, and one end: a success or an exit. */
export interface BankLinkRun {
  tokenConfig: { token: string; noLoadingState: boolean };
  onSuccess: (success: BankLinkSuccess) => void;
  onExit: (exit: BankLinkExit) => void;
  onEvent: (event: BankLinkEvent) => void;
}

/** Ends when the window is open, and rejects when it can't open. */
export type OpenBankLink = (run: BankLinkRun) => Promise<void>;

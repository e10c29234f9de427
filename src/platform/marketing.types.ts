type Values = Record<string, unknown>;

/** Session replay recorder. */
export interface Replay {
  event: (name: string, properties: Values) => void;
  identify: (userId: string, user: { displayName: string; email: string }) => void;
}

/** Finds the campaign behind an install. */
export interface Attribution {
  start: (options: { devKey: string; appId: string }) => void;
  setCustomerUserId: (userId: string) => Promise<unknown>;
  logEvent: (name: string, values: Values) => Promise<unknown>;
}

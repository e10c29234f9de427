type Values = Record<string, unknown>;

/** Records what users see, for playing it again. */
export interface Replay {
  event: (name: string, properties: Values) => void;
  identify: (userId: string, user: { displayName: string; email: string }) => void;
}

/** Tells which campaign an install came from. */
export interface Attribution {
  start: (options: { devKey: string; appId: string }) => void;
  setCustomerUserId: (userId: string) => Promise<unknown>;
  logEvent: (name: string, values: Values) => Promise<unknown>;
}

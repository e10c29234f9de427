/** Simulated fault for a call, set by the name of a GraphQL operation or by a route such as "POST /user/pin". */
export interface Fault {
  /** Runs the call before the fault: simulates a lost response. */
  carriedOut?: boolean;
  /** Delays the response until `release` is called. */
  hold?: boolean;
  /** Never responds. */
  silent?: boolean;
  /** Responds with an HTML page and this status. */
  html?: number;
  /** Responds with this GraphQL data, such as a null where the local service sends a list. */
  data?: object;
  /** Responds with these GraphQL errors. */
  errors?: { message: string; code?: string; velorErrorCode?: string }[];
  /** HTTP status for `errors`, as a gateway might set it. Default: 200. */
  status?: number;
  /** Responds with `{ success: false, errorMsg }`. */
  refuse?: string;
  /** Number of calls that fail. Default: all. */
  times?: number;
}

export interface LoggedCall {
  name: string;
  time: string;
  signedInAs?: string;
  /** Variables, body and query of the call. Secrets are masked. */
  input: unknown;
  headers: Record<string, string>;
  status?: number;
  /** Length of the longest chain of sequential calls before this one. */
  after?: number;
}

const wait = (milliseconds: number) => new Promise<void>((end) => setTimeout(end, milliseconds));

const SECRET = /pass|pin$|code|token|ssn|secret|answer|authorization|cookie|accountnumber/i;

export const maskSecrets = (value: unknown, name = ''): unknown => {
  if (typeof value === 'string' || typeof value === 'number') return SECRET.test(name) && value !== '' ? '•••' : value;
  if (Array.isArray(value)) return value.map((entry) => maskSecrets(entry, name));
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, maskSecrets(entry, key)]));
};

/** Test controls of the service: simulated faults, the call log and vendor reports. */
export const createControls = () => {
  const faults = new Map<string, Fault>();
  let longestChain = 0;
  let held: { name: string; release: () => void }[] = [];

  const takeFault = (name: string): Fault | undefined => {
    const fault = faults.get(name);
    if (fault?.times !== undefined && --fault.times <= 0) faults.delete(name);
    return fault;
  };

  return {
    calls: [] as LoggedCall[],
    /** Delay of all responses in milliseconds, to simulate a mobile network. */
    delay: 0,
    /** Analytics, error reports and similar, sent by the browser app's stand-ins for vendors. */
    reports: [] as Record<string, unknown>[],
    callsOf(name: string) {
      return this.calls.filter((call) => call.name === name);
    },
    setFault: (name: string, fault: Fault) => void faults.set(name, { ...fault }),
    /** Removes a fault and releases the calls that it held. */
    release: (name?: string) => {
      for (const key of name === undefined ? [...faults.keys()] : [name]) faults.delete(key);
      const released = held.filter((call) => name === undefined || call.name === name);
      held = held.filter((call) => !released.includes(call));
      for (const call of released) call.release();
    },
    takeFault,
    /** Logs a call, then runs it or the fault set for it. Undefined means no response at all. */
    async answer<Reply>(
      call: LoggedCall,
      carryOut: () => Promise<Reply>,
      toReply: (fault: Fault) => Reply | undefined,
    ): Promise<Reply | undefined> {
      const { name } = call;
      this.calls.push(call);
      call.after = longestChain;
      if (this.delay) await wait(this.delay);
      longestChain = Math.max(longestChain, call.after + 1);
      const fault = takeFault(name);
      if (!fault) return carryOut();
      const done = fault.carriedOut ? await carryOut() : undefined;
      if (fault.hold) await new Promise<void>((release) => held.push({ name, release }));
      if (fault.silent) return undefined;
      return toReply(fault) ?? done ?? carryOut();
    },
  };
};

export type Controls = ReturnType<typeof createControls>;

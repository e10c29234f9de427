/** What a named call does in place of its answer. The name is that of a GraphQL operation, or "POST /user/pin". */
export interface Fault {
  /** Carries the call out before the rest happens: as when an answer is lost on its way. */
  carriedOut?: boolean;
  /** Waits with the answer until `release` is called. */
  hold?: boolean;
  /** Never answers. */
  silent?: boolean;
  /** Answers an HTML page with this status. */
  html?: number;
  /** Answers these GraphQL errors. */
  errors?: { message: string; code?: string }[];
  /** The status that comes with them, as from a gateway; 200 unless given. */
  status?: number;
  /** Answers `{ success: false, errorMsg }`. */
  refuse?: string;
  /** How many calls it meets; all, unless given. */
  times?: number;
}

export interface LoggedCall {
  name: string;
  time: string;
  signedInAs?: string;
  /** Variables, body and query of the call; secrets are covered. */
  input: unknown;
  headers: Record<string, string>;
  status?: number;
  /** How many answers had come, one after the other, before this was asked for. */
  after?: number;
}

const wait = (milliseconds: number) => new Promise<void>((end) => setTimeout(end, milliseconds));

const SECRET = /pass|pin$|code|token|ssn|secret|answer|authorization|cookie|accountnumber/i;

export const coverSecrets = (value: unknown, name = ''): unknown => {
  if (typeof value === 'string' || typeof value === 'number') return SECRET.test(name) && value !== '' ? '•••' : value;
  if (Array.isArray(value)) return value.map((entry) => coverSecrets(entry, name));
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, coverSecrets(entry, key)]));
};

/** What tests ask of the service beyond its answers: faults on demand, the calls it got, the vendors' reports. */
export const createControls = () => {
  const faults = new Map<string, Fault>();
  let inARow = 0;
  let held: { name: string; release: () => void }[] = [];

  const takeFault = (name: string): Fault | undefined => {
    const fault = faults.get(name);
    if (fault?.times !== undefined && --fault.times <= 0) faults.delete(name);
    return fault;
  };

  return {
    calls: [] as LoggedCall[],
    /** Milliseconds by which all answers come later, as over a phone's network. */
    delay: 0,
    /** What the browser app's stand-ins for vendors' services sent: analytics, error reports and such. */
    reports: [] as Record<string, unknown>[],
    callsOf(name: string) {
      return this.calls.filter((call) => call.name === name);
    },
    setFault: (name: string, fault: Fault) => void faults.set(name, { ...fault }),
    /** Ends a fault and answers the calls that it held. */
    release: (name?: string) => {
      for (const key of name === undefined ? [...faults.keys()] : [name]) faults.delete(key);
      const released = held.filter((call) => name === undefined || call.name === name);
      held = held.filter((call) => !released.includes(call));
      for (const call of released) call.release();
    },
    takeFault,
    /** Notes a call and carries it out, or does what a test has asked for in its place. Undefined: no answer at all. */
    async answer<Reply>(
      call: LoggedCall,
      carryOut: () => Promise<Reply>,
      toReply: (fault: Fault) => Reply | undefined,
    ): Promise<Reply | undefined> {
      const { name } = call;
      this.calls.push(call);
      call.after = inARow;
      if (this.delay) await wait(this.delay);
      inARow = Math.max(inARow, call.after + 1);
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

type Functions = Record<string, (...args: any[]) => unknown>;

/** What both a thread and the port to the one that started it have. */
interface Port {
  postMessage: (message: unknown) => void;
  on: (event: 'message', listener: (message: any) => void) => unknown;
}

/** The functions of the other side, as seen from this one. */
export type Remote<Theirs extends Functions> = {
  [Name in keyof Theirs]: (...args: Parameters<Theirs[Name]>) => Promise<Awaited<ReturnType<Theirs[Name]>>>;
};

/** Lets the other side of a port call functions of this one, and the other way round. */
export const connect = <Theirs extends Functions>(port: Port, own: Functions): Remote<Theirs> => {
  const waiting = new Map<number, PromiseWithResolvers<any>>();
  let count = 0;
  port.on('message', async ({ id, name, args, value, error }) => {
    if (name) {
      try {
        port.postMessage({ id, value: await own[name]!(...args) });
      } catch (thrown) {
        port.postMessage({ id, error: String(thrown) });
      }
      return;
    }
    const call = waiting.get(id);
    waiting.delete(id);
    if (error) call?.reject(new Error(error));
    else call?.resolve(value);
  });
  const call = (name: string, args: unknown[]) => {
    const answer = Promise.withResolvers<any>();
    waiting.set(++count, answer);
    port.postMessage({ id: count, name, args });
    return answer.promise;
  };
  return new Proxy({} as Remote<Theirs>, {
    get:
      (_, name) =>
      (...args: unknown[]) =>
        call(String(name), args),
  });
};

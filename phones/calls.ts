type Functions = Record<string, (...args: any[]) => unknown>;

/** Common interface of a worker thread and of the port to its parent. */
interface Port {
  postMessage: (message: unknown) => void;
  on: (event: 'message', listener: (message: any) => void) => unknown;
}

/** The other side's functions, which respond asynchronously. */
export type Remote<Theirs extends Functions> = {
  [Name in keyof Theirs]: (...args: Parameters<Theirs[Name]>) => Promise<Awaited<ReturnType<Theirs[Name]>>>;
};

/** Connects both sides of a port, so that each can call the other's functions. */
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

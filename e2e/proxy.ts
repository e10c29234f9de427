import { once } from 'node:events';
import { type AddressInfo, connect, createServer } from 'node:net';

/**
 * Forwards connections to a service, and can break one after the service has acted on its request. Browsers then repeat
 * the request by themselves if the connection was used before.
 */
export const startProxy = async (servicePort: number) => {
  let toLose: string | undefined;
  const proxy = createServer((browser) => {
    let isLost = false;
    const service = connect(servicePort, 'localhost');
    browser.on('data', (data) => {
      if (toLose && data.includes(toLose)) {
        isLost = true;
        toLose = undefined;
      }
      service.write(data);
    });
    service.on('data', (data) => (isLost ? browser.destroy() : browser.write(data)));
    for (const [socket, other] of [
      [browser, service],
      [service, browser],
    ] as const)
      socket.on('close', () => other.destroy()).on('error', () => {});
  }).listen(0);
  await once(proxy, 'listening');
  return {
    url: `http://localhost:${(proxy.address() as AddressInfo).port}`,
    /** Loses the response to the next request that contains this text. */
    loseResponse: (text: string) => {
      toLose = text;
    },
    stop: () => proxy.close(),
  };
};

import NetInfo from '@react-native-community/netinfo';

import { watchConnection } from './connection';

test('a phone that does not know its connection yet does not count as offline', () => {
  const received: boolean[] = [];
  const listen = jest.spyOn(NetInfo, 'addEventListener').mockReturnValue(() => {});
  watchConnection((isConnected) => received.push(isConnected));
  const report = (type: string, isConnected: boolean) => listen.mock.calls[0]![0]({ type, isConnected } as never);
  report('unknown', false);
  report('wifi', true);
  report('unknown', false);
  expect(received).toEqual([true, false]);
});

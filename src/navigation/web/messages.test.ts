import { webViewConfig } from '../../core/config/config';
import { goToWithdraw } from '../ports';
import { actionFor } from './messages';

const page = `${webViewConfig.host}/funding`;
const send = (message: unknown, url = page) => actionFor({ url, data: JSON.stringify(message) });

test('only our web client can send messages, and only supported ones', () => {
  const action = { type: 'withdraw' };
  goToWithdraw.fill(() => action);
  expect(send({ type: 'go_to_withdraw' })).toBe(action);

  const { host, protocol } = new URL(page);
  const strangers = ['https://example.com', `${protocol}//${host}.example.com`, `https://example.com/?${page}`, 'null'];
  for (const stranger of strangers) expect(send({ type: 'go_to_withdraw' }, stranger)).toBeUndefined();

  for (const type of ['constructor', 'toString', 'go_away', undefined]) {
    expect(() => send({ type })).toThrow('Got unsupported webview message type');
  }
  expect(() => actionFor({ url: page, data: 'no JSON' })).toThrow('JSON');
});

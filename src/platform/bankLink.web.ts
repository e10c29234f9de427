import type { BankLinkEvent, BankLinkExit, BankLinkSuccess, OpenBankLink } from './bankLink.types';
import { localService } from './localService';

type Message =
  | { type: 'event'; data: BankLinkEvent }
  | { type: 'success'; data: BankLinkSuccess }
  | { type: 'exit'; data: BankLinkExit };

const LOADING_TIME_LIMIT = 20_000;

/** Shows the local service's replacement page above the whole app. */
export const openBankLink: OpenBankLink = async ({ tokenConfig, mayOpen, onSuccess, onExit, onEvent }) => {
  const address = new URL('/bank-link', localService.api);
  // Frames don't report an unreachable page.
  const { ok } = await fetch(address, { signal: AbortSignal.timeout(LOADING_TIME_LIMIT) });
  if (!ok) throw new TypeError('Failed to fetch');
  if (!mayOpen()) {
    onExit({});
    return;
  }

  const frame = document.createElement('iframe');
  frame.title = 'Bank linking';
  // After the "#", the token stays out of request logs.
  frame.src = `${address.href}#${tokenConfig.token}`;
  Object.assign(frame.style, { position: 'fixed', inset: 0, width: '100%', height: '100%', border: 0, zIndex: 10_000 });
  const covered = [...document.body.children].filter((element) => element instanceof HTMLElement && !element.inert);
  const setCovered = (isCovered: boolean) => {
    for (const element of covered) (element as HTMLElement).inert = isCovered;
  };

  const receive = ({ source, origin, data: message }: MessageEvent<Message>) => {
    if (source !== frame.contentWindow || origin !== address.origin) return;
    if (message.type === 'event') {
      onEvent(message.data);
      return;
    }
    removeEventListener('message', receive);
    frame.remove();
    setCovered(false);
    if (message.type === 'success') onSuccess(message.data);
    else onExit(message.data);
  };
  addEventListener('message', receive);
  frame.onload = () => frame.focus();
  setCovered(true);
  document.body.append(frame);
};

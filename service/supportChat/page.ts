import { readFileSync } from 'node:fs';

const body = readFileSync('service/supportChat/page.html');

/** The page of the chat with the support team. */
export const findSupportChatPage = (path: string) =>
  path === '/support-chat' ? { type: 'text/html; charset=utf-8', body } : undefined;

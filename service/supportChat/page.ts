/*
 * Serves the support chat page, read once at load from the working directory.
 */
import { readFileSync } from 'node:fs';

const body = readFileSync('service/supportChat/page.html');

export const findSupportChatPage = (path: string) =>
  path === '/support-chat' ? { type: 'text/html; charset=utf-8', body } : undefined;

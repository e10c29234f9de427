import { readFileSync } from 'node:fs';

const body = readFileSync('service/bankLink/page.html');

export const findBankLinkPage = (path: string) =>
  path === '/bank-link' ? { type: 'text/html; charset=utf-8', body } : undefined;

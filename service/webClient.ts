/*
 * Serves web pages over HTTP. A request passes through a fixed order: a POST that books a call,
 * then fonts, stories, call pages and news pages. What none of them claims gets a demo page with
 * buttons, so an unknown path answers 200 and not 404.
 */
import { createServer } from 'node:http';

import { bookCall, findCallPage } from './callPage.ts';
import { findFont } from './fonts.ts';
import { findNewsPage } from './newsPages.ts';
import { findStoryPage } from './stories.ts';

/**
 * Writes special characters as numeric references, so "<" becomes "&#60;".
 */
const escape = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.codePointAt(0)};`);

/**
 * Each message becomes JSON inside a single-quoted attribute, so it must not contain a single
 * quote.
 */
const messages: [label: string, message: object][] = [
  ['Back', { type: 'go_back' }],
  ['Home', { type: 'go_home' }],
  ['Invest', { type: 'go_to_invest' }],
  ['Deposit', { type: 'go_to_deposit' }],
  ['Withdraw', { type: 'go_to_withdraw' }],
  ['Roll over', { type: 'go_to_rollover' }],
];

/**
 * The page's script counts a `VELOR_CLIENT` cookie as signed in only if it has a value. Buttons
 * post to the native web view if there is one, otherwise to the parent window.
 */
const page = (path: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Web page</title>
<link rel="stylesheet" href="/fonts/inter.css">
<style>
  :root { color-scheme: light dark }
  body { font: 16px/1.5 Inter, system-ui, sans-serif; margin: 24px; max-width: 34em }
  button { display: block; width: 100%; margin: 12px 0; padding: 14px; border: 1px solid; border-radius: 12px;
    background: none; color: inherit; font: inherit; text-align: left }
</style>
<h1>Hello from the web</h1>
<p>This is <code>${escape(path)}</code>, a page of the web client. <span id="who"></span></p>
${messages.map(([label, message]) => `<button data-message='${JSON.stringify(message)}'>${label}</button>`).join('\n')}
<script>
  const signedIn = /(^|; )VELOR_CLIENT=[^;]/.test(document.cookie);
  document.getElementById('who').textContent = signedIn ? 'You are signed in.' : 'Nobody is signed in.';
  for (const button of document.querySelectorAll('button')) {
    button.onclick = () => {
      const { message } = button.dataset;
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
      else window.parent.postMessage(message, '*');
    };
  }
</script>
</html>`;

/** The product's web site, of which the app shows pages: here one that asks for everything a page may ask for. */
export const createWebClient = () =>
  createServer((request, response) => {
    // `request.url` usually holds only path and query, so the host header completes it. Story
    // links depend on that host.
    const address = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    const wayBack = request.method === 'POST' && bookCall(address, request.headers['user-agent']);
    // Status 303 makes the browser fetch the next page with GET, so reloading it does not book
    // again.
    if (wayBack) return response.writeHead(303, { location: wayBack }).end();
    const font = findFont(address.pathname);
    if (font) return response.writeHead(200, { 'content-type': font.type }).end(font.body);
    const body = findStoryPage(address) ?? findCallPage(address) ?? findNewsPage(address) ?? page(address.pathname);
    return response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(body);
  });

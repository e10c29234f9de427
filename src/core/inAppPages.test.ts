import { settings } from './config/settings';
import { mayNavigateInApp } from './inAppPages';

settings.detourDomains.push('sign-in.example');

const requested = 'https://www.bank.test/start';
const first = 'https://forwarded.test/welcome';
const there = { requested, first, isTopFrame: true };

test.each([
  ['the requested site', 'https://bank.test/next', there, true],
  ['the site it redirected to', 'https://login.forwarded.test/', there, true],
  ['the product’s own site', `${settings.services.documents}/terms`, there, true],
  ['a site for detours such as sign-in', 'https://my.sign-in.example/?back=1', there, true],
  ['any other site', 'https://elsewhere.test/?from=bank.test', there, false],
  ['a site with a similar name', 'https://notbank.test/', there, false],
  ['a URL with the site as its user name', 'https://bank.test@elsewhere.test/', there, false],
  ['the custodian’s site', settings.sites.cryptoCustodian, there, false],
  ['any other site, before the first page has loaded', 'https://elsewhere.test/', { ...there, first: undefined }, true],
  ['any other site, in a frame', 'https://elsewhere.test/', { ...there, isTopFrame: false }, true],
  ['a partner’s site, in a frame', `https://${settings.partnerDomains[0]}/`, { ...there, isTopFrame: false }, false],
  ['an address that is no web page', 'mailto:help@bank.test', { ...there, first: undefined }, false],
])('an in-app page opens only allowed addresses: %s', (_, address, journey, mayGo) => {
  expect(mayNavigateInApp(address, journey)).toBe(mayGo);
});

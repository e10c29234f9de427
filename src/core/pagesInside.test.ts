import { settings } from './config/settings';
import { mayGoOnInside } from './pagesInside';

settings.detourDomains.push('sign-in.example');

const told = 'https://www.bank.test/start';
const first = 'https://forwarded.test/welcome';
const there = { told, first, isTopFrame: true };

test.each([
  ['the site that was asked for', 'https://bank.test/next', there, true],
  ['where it forwarded to', 'https://login.forwarded.test/', there, true],
  ['the product’s own', `${settings.services.documents}/terms`, there, true],
  ['a way round', 'https://my.sign-in.example/?back=1', there, true],
  ['any other', 'https://elsewhere.test/?from=bank.test', there, false],
  ['one that is called alike', 'https://notbank.test/', there, false],
  ['one that names the site as its user', 'https://bank.test@elsewhere.test/', there, false],
  ['the custodian’s', settings.sites.cryptoCustodian, there, false],
  ['any other, before the first page has come', 'https://elsewhere.test/', { ...there, first: undefined }, true],
  ['any other, in a frame', 'https://elsewhere.test/', { ...there, isTopFrame: false }, true],
  ['a partner’s, in a frame', `https://${settings.partnerDomains[0]}/`, { ...there, isTopFrame: false }, false],
  ['no page of the web', 'mailto:help@bank.test', { ...there, first: undefined }, false],
])('a page inside may go on to %s: %s', (_, address, journey, mayGo) => {
  expect(mayGoOnInside(address, journey)).toBe(mayGo);
});

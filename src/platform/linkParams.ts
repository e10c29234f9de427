import type { LinkParams } from './referralLinks.types';

const decode = (text = '') => {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
};

/**
 * Data in a link's query. A link with the app's own scheme always leads to its address, whatever the query says. A web
 * link leads to its "$deeplink_path", or else to a web page.
 */
export const linkParams = (link: string): LinkParams => {
  const [address = ''] = link.split('#');
  const query = address.slice(address.indexOf('?') + 1 || address.length);
  // Anyone can write a link: without a prototype, its keys can't overwrite inherited properties.
  const params: LinkParams = Object.create(null);
  for (const pair of query.split('&').filter(Boolean)) {
    const at = pair.indexOf('=');
    params[decode(at < 0 ? pair : pair.slice(0, at))] = at < 0 ? '' : decode(pair.slice(at + 1));
  }
  delete params['+non_branch_link'];
  return /^https?:/i.test(link) && params.$deeplink_path ? params : Object.assign(params, { '+non_branch_link': link });
};

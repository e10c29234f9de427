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
 * The data that a link brings along in its query. A link with the app's own scheme leads where its address says, whatever
 * the query claims; one from the web by its "$deeplink_path", and without that to a page of the web.
 */
export const linkParams = (link: string): LinkParams => {
  const [address = ''] = link.split('#');
  const query = address.slice(address.indexOf('?') + 1 || address.length);
  // Anybody can write a link: its keys must not reach what every object inherits.
  const params: LinkParams = Object.create(null);
  for (const pair of query.split('&').filter(Boolean)) {
    const at = pair.indexOf('=');
    params[decode(at < 0 ? pair : pair.slice(0, at))] = at < 0 ? '' : decode(pair.slice(at + 1));
  }
  delete params['+non_branch_link'];
  return /^https?:/i.test(link) && params.$deeplink_path ? params : Object.assign(params, { '+non_branch_link': link });
};

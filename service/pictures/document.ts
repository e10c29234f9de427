import { makePdf } from './pdf.ts';

/** A PDF of one page with a title, at "/documents/<title>.pdf". The content host has its own under "/disclosures". */
export const findDocument = (path: string) => {
  const [, name] = /^\/(?:documents|disclosures)\/([\w-]+)\.pdf$/.exec(path) ?? [];
  return name ? makePdf(name.replaceAll('-', ' ')) : undefined;
};

import { makePdf } from './pdf.ts';

/** One-page PDF with a title, at "/documents/<title>.pdf" or, as on the content host, "/disclosures/<title>.pdf". */
export const findDocument = (path: string) => {
  const [, name] = /^\/(?:documents|disclosures)\/([\w-]+)\.pdf$/.exec(path) ?? [];
  return name ? makePdf(name.replaceAll('-', ' ')) : undefined;
};

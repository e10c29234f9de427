import type { ReactElement } from 'react';

export type WebMessage = {
  data: string;
  /** The address of the page that sent it. */
  url: string;
};

export type WebPageProps = {
  uri: string;
  /** What readers call it; else its address. */
  title?: string;
  /** Asked before each further page, as far as the system allows it; false keeps the page from loading. */
  mayLoad?: (url: string) => boolean;
  onMessage?: (message: WebMessage) => void;
  /** Shown until the first page has loaded. */
  loading?: ReactElement;
  /** Runs in each page once it has loaded. */
  script?: string;
};

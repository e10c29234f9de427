import type { ReactElement, Ref } from 'react';

export type WebMessage = {
  data: string;
  /** The address of the page that sent it. */
  url: string;
};

export interface WebPageHandle {
  /** Posts a message to the page that shows. One that is still loading misses it. */
  postMessage: (message: string) => void;
}

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  uri: string;
  /** What readers call it; else its address. */
  title?: string;
  /** Asked before each further page, as far as the system allows it; false keeps the page from loading. */
  mayLoad?: (url: string, asker: { isTopFrame: boolean }) => boolean;
  /** The address of the page that shows; nothing while the next one loads. */
  onShown?: (url: string | undefined) => void;
  /** For a page that is made like a picture: it stands on what is behind it, moves by itself alone, at its own text size. */
  isPicture?: boolean;
  onMessage?: (message: WebMessage) => void;
  /** Shown until the first page has loaded. */
  loading?: ReactElement;
  /** Runs in each page once it has loaded. */
  script?: string;
};

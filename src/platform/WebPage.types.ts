import type { ReactElement, Ref } from 'react';

export type WebMessage = {
  data: string;
  /** Address of the page that sent it. */
  url: string;
};

export interface WebPageHandle {
  /** Sends a message to the loaded page. A page that is still loading doesn't receive it. */
  postMessage: (message: string) => void;
}

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  uri: string;
  /** Accessibility label; the address by default. */
  title?: string;
  /** Called before each navigation, where the system allows it. Return false to block the page. */
  mayLoad?: (url: string, request: { isTopFrame: boolean }) => boolean;
  /** Address of the shown page; undefined while the next one loads. */
  onShown?: (url: string | undefined) => void;
  /** For decorative pages: transparent, without scrolling by touch, and with a fixed text size. */
  isPicture?: boolean;
  onMessage?: (message: WebMessage) => void;
  /** Shown until the first page has loaded. */
  loading?: ReactElement;
  /** JavaScript to run in each page after it has loaded. */
  script?: string;
};

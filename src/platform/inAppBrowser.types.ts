type InAppBrowserOptions = { toolbarColor: string; controlsColor: string; secondaryToolbarColor: string };

export interface InAppBrowser {
  /** Resolves when the browser is closed. */
  open: (url: string, options: InAppBrowserOptions) => Promise<void>;
  /** Does nothing if no browser is open. */
  close: () => Promise<void>;
}

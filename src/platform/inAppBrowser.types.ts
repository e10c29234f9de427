type InAppBrowserOptions = { toolbarColor: string; controlsColor: string; secondaryToolbarColor: string };

export interface InAppBrowser {
  /** Ends when the browser is closed again. */
  open: (url: string, options: InAppBrowserOptions) => Promise<void>;
  /** Does nothing when none is open. */
  close: () => Promise<void>;
}

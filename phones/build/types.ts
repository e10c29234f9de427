export type Os = 'ios' | 'android';

/** How a function of a module answers; what is no function is a value. */
export type Members = Record<string, 'sync' | 'async' | 'value'>;

export interface ExpoModule {
  members: Members;
  classes: Record<string, Members>;
  views: Record<string, { props: string[]; events: string[] }>;
}

/** What the build of the app for a phone holds. */
export interface Build {
  expoModules: Record<string, ExpoModule>;
  /** Other packages with a native side. */
  packages: string[];
  /** What the app reads of `app.config.ts`. */
  config: object;
}

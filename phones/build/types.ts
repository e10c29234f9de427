export type Os = 'ios' | 'android';

/** Kinds of members: functions by how they return, and plain values. */
export type Members = Record<string, 'sync' | 'async' | 'value'>;

export interface ExpoModule {
  members: Members;
  classes: Record<string, Members>;
  views: Record<string, { props: string[]; events: string[] }>;
}

/** Native content of the app's build for one system. */
export interface Build {
  expoModules: Record<string, ExpoModule>;
  /** Other packages with native code. */
  packages: string[];
  /** Parts of `app.config.ts` that the app reads. */
  config: object;
}

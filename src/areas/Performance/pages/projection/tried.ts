import type { LeverId } from '../../../../graphql/generated/schema';

/** What is tried out in place of the service's own figures. */
export interface ProjectionInputs {
  /** Paid in each week. */
  M?: number;
  /** What it begins with. */
  P?: number;
  /** The yearly rate. */
  r?: number;
}

/** The lever that is open, and what it changes. */
export interface Tried {
  lever: LeverId | null;
  inputs: ProjectionInputs;
}

import type { Os } from '../phones/build/types.ts';
import type { CompletedStep } from './screen.ts';

/** Everything that determines a walk, except its steps. */
export interface WalkSetup {
  os: Os;
  seed: string;
  investor: string;
  /** Whether the walk starts signed out. */
  isOut: boolean;
  pin?: string;
  /** Whether requests fail now and then. */
  isFoul: boolean;
}

export interface Finding {
  what: string;
  more: string;
  /** Number of steps before it. */
  at: number;
}

/** Reports a finding. The same `what` counts once. */
export type Find = (what: string, more?: string) => void;

/** Saved finding, with everything needed to repeat it. */
export interface SavedFinding {
  what?: string;
  setup: WalkSetup;
  steps: CompletedStep[];
}

export const describe = ({ does, name, text, page, notes }: CompletedStep) => {
  const what = `${does}${name ? ` "${name}"` : ''}${text === undefined ? '' : `: ${text}`}`;
  return [`  ${page.padEnd(34)} ${what}`, ...notes.map((note) => `      ${note}`)].join('\n');
};

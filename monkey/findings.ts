import type { Os } from '../phones/build/types.ts';
import type { Done } from './screen.ts';

/** Everything that determines a walk, except its steps. */
export interface Life {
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
export interface KeptFinding {
  what?: string;
  life: Life;
  acts: Done[];
}

export const describe = ({ does, name, text, page, notes }: Done) => {
  const what = `${does}${name ? ` "${name}"` : ''}${text === undefined ? '' : `: ${text}`}`;
  return [`  ${page.padEnd(34)} ${what}`, ...notes.map((note) => `      ${note}`)].join('\n');
};

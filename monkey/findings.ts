import type { Os } from '../phones/build/types.ts';
import type { Done } from './screen.ts';

/** All that decides how a walk goes, but the steps that are taken. */
export interface Life {
  os: Os;
  seed: string;
  investor: string;
  /** They have signed out. */
  isOut: boolean;
  pin?: string;
  /** The service misbehaves now and then. */
  isFoul: boolean;
}

export interface Finding {
  what: string;
  more: string;
  /** After so many steps. */
  at: number;
}

/** Tells of a finding. The same `what` counts once. */
export type Find = (what: string, more?: string) => void;

/** A finding as it is kept: enough to walk it again. */
export interface KeptFinding {
  what?: string;
  life: Life;
  acts: Done[];
}

export const describe = ({ does, name, text, page, notes }: Done) => {
  const what = `${does}${name ? ` "${name}"` : ''}${text === undefined ? '' : `: ${text}`}`;
  return [`  ${page.padEnd(34)} ${what}`, ...notes.map((note) => `      ${note}`)].join('\n');
};

import type { Done } from './screen.ts';
import type { Life } from './walk.ts';

/** A finding as it is kept: enough to walk it again. */
export interface Kept {
  what?: string;
  life: Life;
  acts: Done[];
}

export const describe = ({ does, name, text, page, notes }: Done) => {
  const what = `${does}${name ? ` "${name}"` : ''}${text === undefined ? '' : `: ${text}`}`;
  return [`  ${page.padEnd(34)} ${what}`, ...notes.map((note) => `      ${note}`)].join('\n');
};

import MarkdownIt, { type Token } from 'markdown-it';

/** Part of a markdown text, with nested parts. */
export type Piece = {
  /** Type name of markdown-it: "paragraph", "strong", "text". */
  type: string;
  /** "h1" to "h6" for headings. */
  tag: string;
  markup: string;
  text: string;
  href: string;
  src: string;
  title: string;
  /** Number of a list's first item. */
  start: number;
  pieces: Piece[];
};

const markdown = new MarkdownIt('commonmark', { html: false }).enable('strikethrough');
// Keeps links unchanged: the app checks them when they are opened.
markdown.normalizeLink = (link) => link;
markdown.validateLink = () => true;

const nest = (tokens: readonly Token[]): Piece[] => {
  const root: Piece[] = [];
  const open = [root];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    const attribute = (name: string) => String(token.attrGet(name) ?? '');
    const piece: Piece = {
      type: token.type.replace(/_open$/, ''),
      tag: token.tag,
      markup: token.markup,
      text: token.content,
      href: attribute('href'),
      src: attribute('src'),
      title: attribute('title'),
      start: Number(attribute('start') || 1),
      pieces: token.type === 'inline' ? nest(token.children ?? []) : [],
    };
    open.at(-1)?.push(piece);
    if (token.nesting > 0) open.push(piece.pieces);
  }
  return root;
};

export const parseMarkdown = (text: string) => nest(markdown.parse(text, {}));

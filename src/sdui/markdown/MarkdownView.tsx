import { type ComponentType, Fragment, type PropsWithChildren, type ReactNode, useEffect, useMemo } from 'react';

import { generalLogger } from '../../core/reporting/loggers';
import { VelorParagraph } from '../../design/foundations/text/Text';
import { type Piece, parseMarkdown } from './parse';

export type TextKind = 'strong' | 'u' | 'em' | 'del' | 'code';

/** Rendering rules for the parts of a markdown text. */
export type MarkdownRules = {
  /** Renders one paragraph. */
  Text: ComponentType<PropsWithChildren>;
  renderHeading: (level: number, content: ReactNode) => ReactNode;
  renderText: (kind: TextKind, content: ReactNode) => ReactNode;
  renderLink: (href: string, title: string, content: ReactNode) => ReactNode;
  renderImage: (src: string, href: string) => ReactNode;
  renderList: (items: ReactNode[]) => ReactNode;
  /** `more`: further paragraphs and nested lists after the item's text. */
  renderListItem: (index: number, isOrdered: boolean, content: ReactNode, more: ReactNode) => ReactNode;
  renderQuote: (content: ReactNode) => ReactNode;
  renderRule: () => ReactNode;
};

const kindOf = ({ type, markup }: Piece): TextKind | undefined => {
  if (type === 'strong') return markup === '__' ? 'u' : 'strong';
  if (type === 'em') return 'em';
  if (type === 's') return 'del';
  return undefined;
};

const keyed = (nodes: ReactNode[]) => nodes.map((node, place) => <Fragment key={place}>{node}</Fragment>);

const drawInline = (pieces: Piece[], rules: MarkdownRules): ReactNode =>
  keyed(
    pieces.map((piece) => {
      const { type, text, href, title } = piece;
      if (type === 'softbreak') return ' ';
      if (type === 'hardbreak') return '\n';
      if (type === 'code_inline') return rules.renderText('code', text);
      if (!piece.pieces.length) return text;
      const content = drawInline(piece.pieces, rules);
      if (type === 'link') return rules.renderLink(href, title, content);
      const kind = kindOf(piece);
      return kind ? rules.renderText(kind, content) : content;
    }),
  );

/** An image, possibly inside a link. */
const asImage = ({ type, src, href, pieces }: Piece) => {
  if (type === 'image') return { src, href: '' };
  const [only] = pieces;
  return type === 'link' && pieces.length === 1 && only?.type === 'image' ? { src: only.src, href } : undefined;
};

/** Renders images between the paragraph's texts, at full width. */
const drawParagraph = (pieces: Piece[], rules: MarkdownRules) => {
  const { Text } = rules;
  const blocks: ReactNode[] = [];
  let texts: Piece[] = [];
  const endText = () => {
    const hasText = texts.some(
      ({ type, text, pieces: inner }) => type !== 'softbreak' && (text.trim() || inner.length),
    );
    if (hasText) blocks.push(<Text>{drawInline(texts, rules)}</Text>);
    texts = [];
  };
  for (const piece of pieces) {
    const image = asImage(piece);
    if (image) {
      endText();
      blocks.push(rules.renderImage(image.src, image.href));
    } else texts.push(piece);
  }
  endText();
  return <VelorParagraph>{keyed(blocks)}</VelorParagraph>;
};

const inlineOf = (piece?: Piece) => piece?.pieces.find(({ type }) => type === 'inline')?.pieces ?? [];

/** Renders the item's text beside its bullet, and images and everything after them below. */
const drawItem = ({ pieces }: Piece, index: number, isOrdered: boolean, rules: MarkdownRules) => {
  const [first, ...rest] = pieces;
  const startsWithText = first?.type === 'paragraph';
  const inline = startsWithText ? inlineOf(first) : [];
  const firstImage = inline.findIndex(asImage);
  const texts = firstImage < 0 ? inline : inline.slice(0, firstImage);
  const others = startsWithText ? rest : pieces;
  const more = (
    <>
      {firstImage >= 0 && drawParagraph(inline.slice(firstImage), rules)}
      {others.length > 0 && drawBlocks(others, rules)}
    </>
  );
  const hasMore = firstImage >= 0 || others.length > 0;
  return rules.renderListItem(index, isOrdered, startsWithText ? drawInline(texts, rules) : null, hasMore && more);
};

/** Headings are already bold, and their font has no bolder weight. */
const inHeading = (rules: MarkdownRules): MarkdownRules => ({
  ...rules,
  renderText: (kind, content) => (kind === 'strong' ? content : rules.renderText(kind, content)),
});

const drawBlock = (piece: Piece, rules: MarkdownRules): ReactNode => {
  const { type, tag, text, pieces } = piece;
  const { Text } = rules;
  switch (type) {
    case 'paragraph':
      return drawParagraph(inlineOf(piece), rules);
    case 'heading':
      return rules.renderHeading(Number(tag.slice(1)), drawInline(inlineOf(piece), inHeading(rules)));
    case 'bullet_list':
    case 'ordered_list': {
      const isOrdered = type === 'ordered_list';
      const items = pieces.map((item, index) => drawItem(item, piece.start - 1 + index, isOrdered, rules));
      return rules.renderList(items);
    }
    case 'blockquote':
      return rules.renderQuote(drawBlocks(pieces, rules));
    case 'hr':
      return rules.renderRule();
    default:
      return <Text>{rules.renderText('code', text.trimEnd())}</Text>;
  }
};

const drawBlocks = (pieces: Piece[], rules: MarkdownRules, padLast = false): ReactNode => (
  <VelorParagraph padLast={padLast}>{keyed(pieces.map((piece) => drawBlock(piece, rules)))}</VelorParagraph>
);

type MarkdownViewProps = {
  text: string;
  rules: MarkdownRules;
  /** Adds the paragraph spacing below the text, too. */
  padLast?: boolean;
  /** Logs the parsed text. */
  debug?: boolean;
};

/** Parses a markdown text and renders it with the given rules. */
export const MarkdownView = ({ text, rules, padLast, debug = false }: MarkdownViewProps) => {
  const pieces = useMemo(() => parseMarkdown(text), [text]);
  useEffect(() => {
    if (debug) generalLogger.debug('Markdown', pieces);
  }, [debug, pieces]);
  return drawBlocks(pieces, rules, padLast);
};

/*
 * Walks the document's JSON tree and draws it with a table of rules. `drawNode` calls itself for
 * the children first, then hands the result to the rule for the node's type; text nodes end the
 * recursion in `drawText`.
 */
import { INLINES } from '@contentful/rich-text-types';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { isJsonObject, type JsonObject, ownValue } from '../../utils/json';
import type { RichTextRules } from './contentfulToViews';

const inlines: readonly string[] = Object.values(INLINES);

const drawText = ({ value, marks }: JsonObject, rules: RichTextRules) => {
  if (typeof value !== 'string') return null;
  const types = Array.isArray(marks) ? marks.map((mark) => (isJsonObject(mark) ? String(mark.type) : '')) : [];
  // The first mark ends up innermost: the marks bold, italic give italic(bold(text)). A mark
  // without a rule changes nothing.
  return types.reduce(
    (content: ReactNode, type) => ownValue(rules.marks, type)?.(content) ?? content,
    rules.text(value),
  );
};

/** Renders a node with its children. Malformed nodes are left out. */
export const drawNode = (node: unknown, rules: RichTextRules): ReactNode => {
  if (!isJsonObject(node)) return null;
  const nodeType = String(node.nodeType);
  if (nodeType === 'text') return drawText(node, rules);

  // Fragments keep one child per item, so that lists can number them.
  const content = Array.isArray(node.content)
    ? node.content.map((child, place) => <Fragment key={place}>{drawNode(child, rules)}</Fragment>)
    : null;
  const draw = ownValue(rules.nodes, nodeType);
  if (draw) return draw(content, node.data);
  // An unknown inline node returns its children bare, so they stay in the line of text. Other
  // nodes without a rule, such as `document` itself, get a view.
  return inlines.includes(nodeType) ? content : <View>{content}</View>;
};

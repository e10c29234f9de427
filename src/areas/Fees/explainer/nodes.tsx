/*
 * Renders the text nodes of the fee pages. nodeIn builds a node component from a text style and a
 * matching link, which yields a small version for footnotes and a larger one for information.
 * Nodes stacks a list using one of these or the shared FaqAnswerNodeItem, and both the intro and
 * the footnotes are drawn through it.
 */
import { StyleSheet, View } from 'react-native';

import { VelorParagraph, VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { Markdown } from '../../../sdui/markdown/Markdown';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { type FaqAnswerNode, FaqAnswerNodeItem, skipUnknownNode } from '../shared/FaqAnswerNodeItem';
import { type FeeDisclaimer, isFaqAnswerNode } from './bodies';

const { Caption, BodyOne } = VelorText;

type LinkProps = { text: string; action: UiAction };

/**
 * The underline sets the link apart from caption text around it, where LargeLink relies on its
 * colour. `void` drops the result of the handler, so the press doesn't wait for the action.
 */
const SmallLink = ({ text, action }: LinkProps) => {
  const handle = useHandleUiAction();
  return (
    <Caption role="link" onPress={() => void handle(action)} containerStyle={styles.link} hitSlop={8}>
      <VelorUnderline>{text}</VelorUnderline>
    </Caption>
  );
};

const LargeLink = ({ text, action }: LinkProps) => {
  const handle = useHandleUiAction();
  return (
    <BodyOne
      color="accent.core"
      role="link"
      onPress={() => void handle(action)}
      containerStyle={styles.link}
      hitSlop={8}
    >
      {text}
    </BodyOne>
  );
};

/** Creates a component that renders answer nodes in one text size. */
const nodeIn = (Text: typeof Caption, LinkNodeItem: typeof SmallLink) =>
  function Node(node: FaqAnswerNode) {
    // Switching on `type` narrows the node, so that only the link branch can pass an action on.
    switch (node.type) {
      case 'header':
      case 'text':
        return <Text>{node.text}</Text>;
      case 'link':
        return <LinkNodeItem {...node} />;
      case 'markdownText':
        return (
          <Markdown isMobile baseTextComponent={Text}>
            {node.text}
          </Markdown>
        );
      // Reached at run time although the type lists no further kinds, since isContentNode lets
      // unknown ones through.
      default:
        return skipUnknownNode(node);
    }
  };

/**
 * Created once, at module level. Calling nodeIn during a render would give a new component type
 * each time and remount the nodes.
 */
export const DisclaimerNode = nodeIn(Caption, SmallLink);
export const InfoNode = nodeIn(BodyOne, LargeLink);

type NodesProps = { nodes: FaqAnswerNode[]; Node?: typeof DisclaimerNode; spacing?: number };

/** Pieces of text, one under the other. */
export const Nodes = ({ nodes, Node = FaqAnswerNodeItem, spacing = 3 }: NodesProps) => (
  <VelorParagraph spacing={spacing}>
    {nodes.map((node, index) => (
      <Node key={index} {...node} />
    ))}
  </VelorParagraph>
);

/**
 * The schedule guard accepts an intro with entries of any shape, so unusable ones are dropped
 * here: of a 'video' and a 'text' node, only the second is shown.
 */
export const Intro = ({ intro }: { intro: unknown[] }) => (
  <View>
    <Nodes nodes={intro.filter(isFaqAnswerNode)} />
  </View>
);

/**
 * The index in the key keeps two footnotes with the same id apart. `Boolean(symbol)` prevents an
 * empty string from being rendered directly inside a View.
 */
export const Diclaimers = ({ feesDisclaimers }: { feesDisclaimers: FeeDisclaimer[] }) => (
  <View style={styles.disclaimers}>
    {feesDisclaimers.map(({ disclaimerId, symbol, disclaimer }, index) => (
      <View key={`${index} ${disclaimerId}`} style={styles.disclaimer}>
        {Boolean(symbol) && <Caption style={styles.symbol}>{symbol}</Caption>}
        <View style={styles.text}>
          {typeof disclaimer === 'string' ? (
            <Caption>{disclaimer}</Caption>
          ) : (
            <Nodes nodes={disclaimer} Node={DisclaimerNode} spacing={1} />
          )}
        </View>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` on the text makes a long footnote wrap beside its symbol instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  disclaimers: { gap: 8 },
  disclaimer: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  symbol: { minWidth: 8 },
  text: { flex: 1 },
});

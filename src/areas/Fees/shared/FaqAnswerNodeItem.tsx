/*
 * Renders one piece of an FAQ answer by switching on its type. Plain kinds map straight to text
 * components, links get a pressable that runs their action, and markdown receives its actions
 * along with the text. A kind the switch does not know is reported and renders nothing.
 */
import { StyleSheet } from 'react-native';

import { throwErrorSafe, UnreachableCaseError } from '../../../core/reporting/errors';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { MarkdownNode } from '../../../sdui/markdown/MarkdownNode';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';

/** One piece of an answer, written by the service or by the app. */
export type FaqAnswerNode = { text: string } & (
  | { type: 'header' | 'text' }
  | { type: 'link'; action: UiAction }
  | { type: 'markdownText'; actions?: Record<string, UiAction> }
);

/**
 * A component of its own, so that its hooks run only for links and not conditionally inside the
 * switch.
 */
const LinkAnswerNodeItem = ({ text, action }: { text: string; action: UiAction }) => {
  const handle = useHandleUiAction();
  const color = useColor('accent.core');
  return (
    <PressableOpacityV2 role="link" onPress={() => void handle(action)} style={styles.link}>
      <VelorText.Button>{text}</VelorText.Button>
      <Spacer.H spacing={1} />
      <VelorIcon.ChevronRight width={14} height={14} fill={color} />
    </PressableOpacityV2>
  );
};

/** The service may know more kinds than this version. */
export const skipUnknownNode = ({ type }: { type: string }) => {
  // The cast is needed because the type here is a plain string, while the error class is meant for
  // cases the compiler has ruled out.
  throwErrorSafe(new UnreachableCaseError(`Unknown answer node type: ${type}` as never));
  return null;
};

export const FaqAnswerNodeItem = (node: FaqAnswerNode) => {
  // The type field narrows the node, which is what makes the action available in the link case and
  // the actions in the markdown case.
  switch (node.type) {
    case 'header':
      return <VelorText.SubtitleTwo>{node.text}</VelorText.SubtitleTwo>;
    case 'text':
      return <VelorText.BodyTwo color="text.secondary">{node.text}</VelorText.BodyTwo>;
    case 'link':
      return <LinkAnswerNodeItem {...node} />;
    case 'markdownText':
      return <MarkdownNode actions={node.actions}>{node.text}</MarkdownNode>;
    // By its types the switch is complete, so this branch is reached only when data at run time
    // holds another kind.
    default:
      return skipUnknownNode(node);
  }
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
});

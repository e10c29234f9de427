/*
 * Shows a question with an arrow and unfolds its answer on press. The expanded state lives in the
 * component, so several questions can be open at once. Each piece of the answer is rendered by the
 * node component according to its type.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorParagraph } from '../../../design/foundations/text/Text';
import { ListItemBase } from '../../../design/widgets/list/Cell';
import { ListItemIcon } from '../../../design/widgets/list/cellParts';
import { ListTitle } from '../../../design/widgets/list/ListText';
import { type FaqAnswerNode, FaqAnswerNodeItem } from './FaqAnswerNodeItem';

/**
 * An empty answer is allowed: the arrow still turns, but no answer box or padding is added.
 */
export type FaqQuestionProps = { question: string; answer: FaqAnswerNode[]; initiallyExpanded?: boolean };

/** A question that folds out its answer. */
export const FaqQuestion = ({ question, answer, initiallyExpanded = false }: FaqQuestionProps) => {
  const track = useTrackEvent();
  // The prop sets only the first state. Changing it after the question has been mounted neither
  // opens nor closes it.
  const [isExpanded, setIsExpanded] = useState(initiallyExpanded);
  const flip = () => {
    void track('tapped-open-faq-question', { Question: question });
    setIsExpanded(!isExpanded);
  };
  // The answer lies inside the pressable too, so pressing its plain text folds it again.
  return (
    <PressableOpacityV2 aria-expanded={isExpanded} onPress={flip}>
      <ListItemBase>
        <Row.SpaceBetween>
          <View style={styles.question}>
            <ListTitle text={question} />
          </View>
          <ListItemIcon direction={isExpanded ? 'up' : 'down'} />
        </Row.SpaceBetween>
      </ListItemBase>
      {isExpanded && answer.length > 0 && (
        <View style={styles.answer}>
          <VelorParagraph spacing={3}>
            {answer.map((node, index) => (
              <FaqAnswerNodeItem key={index} {...node} />
            ))}
          </VelorParagraph>
        </View>
      )}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({ question: { flex: 1 }, answer: { paddingBottom: 16 } });

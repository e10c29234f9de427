import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Animations } from '../../../design/widgets/animations/Animations';

type ChecklistItem = { checked: boolean | null; text: string | null };

type FaqRecord = {
  question: string | null;
  answerText?: string | null;
  answerChecklist?: readonly ChecklistItem[] | null;
};

const Answer = ({ answerText, answerChecklist }: Omit<FaqRecord, 'question'>) => {
  if (answerText) return <VelorText.BodyTwo color="text.secondary">{answerText}</VelorText.BodyTwo>;
  return answerChecklist?.map(({ checked, text }, index) => (
    <View key={index} style={styles.item}>
      <View style={styles.mark}>
        {checked ? <VelorIcon.Checkmark complete width={16} height={16} /> : <VelorIcon.Close width={14} height={14} />}
      </View>
      <VelorText.BodyTwo color="text.secondary">{text}</VelorText.BodyTwo>
    </View>
  ));
};

/** Renders a card, or a list row if `condensed`. */
export const Faq = ({ question, condensed = false, ...answer }: FaqRecord & { condensed?: boolean }) => {
  const [isOpen, setIsOpen] = useState(false);
  const borderColor = useColor('surface.divider');
  return (
    <PressableOpacityV2
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={[{ borderColor }, condensed ? styles.row : styles.card]}
    >
      <View style={styles.head}>
        <VelorText.BodyTwo style={styles.question}>{question}</VelorText.BodyTwo>
        <Animations.Rotate animate={isOpen} rotationDegrees={-180}>
          <VelorIcon.ChevronDown width={16} height={16} />
        </Animations.Rotate>
      </View>
      <Animations.CrossFade.DynamicHeights
        animate={isOpen}
        InitialView={<View />}
        FinalView={
          <View style={styles.answer}>
            <Answer {...answer} />
          </View>
        }
      />
    </PressableOpacityV2>
  );
};

type FeesFAQListProps = { faqs?: readonly FaqRecord[] | null; condensed?: boolean };

export const FeesFAQList = ({ faqs, condensed = false }: FeesFAQListProps) =>
  faqs?.map((faq, index) => (
    <View key={`${index} ${faq.question}`}>
      {!condensed && <Spacer.V spacing={3} />}
      <Faq {...faq} condensed={condensed} />
    </View>
  ));

const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderRadius: 4 },
  row: { paddingVertical: 16, borderBottomWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { flex: 1 },
  answer: { paddingTop: 12, gap: 8 },
  item: { flexDirection: 'row', alignItems: 'flex-start' },
  mark: { width: 28, height: 20, justifyContent: 'center' },
});

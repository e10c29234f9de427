import { type ComponentProps, type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { List } from '../list/List';
import { ListItem } from '../list/ListItem';
import { SimpleDescription } from './SimpleDescription';
import { SimplePage } from './SimplePage';

type Row = { title: string; subtitle?: string; overline?: string; amount?: number; index?: number };

export type Answer<Value> = {
  value: Value;
  props: Row;
  /** Expands to show the choices. */
  variant?: 'subchoices';
  choices?: { title: string; value: Value }[];
};

type QuestionPageProps<Value> = PropsWithChildren<
  Omit<ComponentProps<typeof SimplePage>, 'Body' | 'title'> & {
    question: string;
    description?: ReactNode;
    answers: Answer<Value>[];
    listItemType?: 'Text' | 'Money' | 'Numbered';
    onAnswered: (value: Value) => void;
  }
>;

/** A question with answers; pressing one answers it. */
export const QuestionPage = <Value,>({
  question,
  description,
  answers,
  listItemType = 'Text',
  onAnswered,
  children,
  ...page
}: QuestionPageProps<Value>) => {
  const [expanded, setExpanded] = useState<Value>();

  const drawAnswer = ({ value, props, variant, choices = [] }: Answer<Value>, place: number) => {
    const answerIt = () => onAnswered(value);
    if (listItemType === 'Money')
      return <ListItem.Money key={place} {...props} amount={props.amount ?? 0} onPress={answerIt} />;
    if (listItemType === 'Numbered') {
      return <ListItem.Numbered key={place} {...props} index={props.index ?? place + 1} onPress={answerIt} />;
    }
    if (variant !== 'subchoices') return <ListItem.Text key={place} {...props} onPress={answerIt} />;
    const isExpanded = expanded === value;
    return (
      <ListItem.Accordion
        key={place}
        title={props.title}
        expanded={isExpanded}
        onPress={() => setExpanded(isExpanded ? undefined : () => value)}
      >
        <View style={styles.choices}>
          {choices.map((choice) => (
            <ListItem.Text key={choice.title} title={choice.title} onPress={() => onAnswered(choice.value)} />
          ))}
        </View>
      </ListItem.Accordion>
    );
  };

  const body = (
    <>
      {typeof description === 'string' ? <SimpleDescription text={description} /> : description}
      <List>{answers.map(drawAnswer)}</List>
      {children}
    </>
  );
  return <SimplePage {...page} title={question} Body={body} />;
};

/** Older name. */
export const VelorQuestion = { Text: QuestionPage };

const styles = StyleSheet.create({ choices: { paddingLeft: 16 } });

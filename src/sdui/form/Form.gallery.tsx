import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { JsonForm } from './JsonForm';
import { exampleSchema, exampleSteps } from './testing/exampleForm';
import type { FormValues } from './types';

/** A whole form as in the app, followed by its answers. */
const WholeForm = () => {
  const [answers, setAnswers] = useState<FormValues>();
  return (
    <View style={styles.screen}>
      {answers ? (
        <VelorText.BodyTwo>{JSON.stringify(answers, null, 2)}</VelorText.BodyTwo>
      ) : (
        <JsonForm title="Your profile" questions={exampleSteps} schema={exampleSchema} onComplete={setAnswers} />
      )}
    </View>
  );
};

export const examples = { WholeForm };

// A form fills the screen, so remove the gallery's margins.
const styles = StyleSheet.create({ screen: { height: 780, marginHorizontal: -20 } });

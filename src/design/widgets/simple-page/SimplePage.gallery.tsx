import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { QuestionPage } from './QuestionPage';
import { SimpleDescription } from './SimpleDescription';
import { SimplePage } from './SimplePage';

const Screen = ({ children }: PropsWithChildren) => <View style={{ height: 800, margin: -20 }}>{children}</View>;
const description = <SimpleDescription text="We keep your bank's name and the last digits of your account." />;

const WithLink = () => (
  <Screen>
    <SimplePage
      title="Link your bank"
      subtitle="It takes a minute"
      Body={description}
      footerText="You can remove it at any time."
      button={{ text: 'Continue', status: 'active' }}
      footerLink={{ text: 'Not now', onPress: () => {} }}
    />
  </Screen>
);

const WithTwoButtons = () => (
  <Screen>
    <SimplePage
      title="Remove this bank?"
      preventBack
      Body={description}
      footerHasTopBorder
      button={{ type: 'Primary', active: true, text: 'Keep it' }}
      footerButton={{
        type: 'Text',
        text: 'Remove',
        confirm: { title: 'Remove?', message: 'Deposits from it will stop.', yes: 'Remove', no: 'Cancel' },
      }}
    />
  </Screen>
);

const Scrolling = () => (
  <Screen>
    <SimplePage
      title="Terms"
      showDividerLineOnScroll
      Body={Array.from({ length: 20 }, (_, place) => (
        <View key={place}>{description}</View>
      ))}
      footerInfo={{ text: 'What is this?', Info: description }}
    />
  </Screen>
);

const Question = () => (
  <Screen>
    <QuestionPage
      question="Which kind of account is it?"
      description="It stands on your statements."
      answers={[
        { value: 'checking', props: { title: 'Checking' } },
        { value: 'savings', props: { title: 'Savings', subtitle: 'Also money market accounts' } },
      ]}
      onAnswered={() => {}}
    />
  </Screen>
);

export const examples = { WithLink, WithTwoButtons, Scrolling, Question };

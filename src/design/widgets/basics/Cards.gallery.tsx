import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { AccordionV2 } from './AccordionV2';
import { HorizontalBar } from './HorizontalBar';
import { VelorCard } from './VelorCard';
import { VelorCircle } from './VelorCircle';

const Cards = () => (
  <View style={{ gap: 20 }}>
    {(['shadowed', 'bordered', 'none'] as const).map((variant) => (
      <View key={variant} style={{ height: 60 }}>
        <VelorCard.Container variant={variant} containerStyle={{ padding: 16 }}>
          <VelorText.BodyOne>A card, {variant}</VelorText.BodyOne>
        </VelorCard.Container>
      </View>
    ))}
  </View>
);

const Circles = () => (
  <View style={{ flexDirection: 'row', gap: 12, alignItems: 'center' }}>
    <VelorCircle.Orrin />
    <VelorCircle.Number number={3} />
    <VelorCircle.Base size={48} style={{ borderColor: '#456BF2' }}>
      <VelorText.Caption>Ring</VelorText.Caption>
    </VelorCircle.Base>
  </View>
);

const question = ({ expanded }: { expanded: boolean }) => (
  <VelorText.SubtitleOne>{expanded ? 'Less about fees' : 'What does it cost?'}</VelorText.SubtitleOne>
);

const Accordions = () => (
  <>
    <AccordionV2 Header={question} useHeaderDivider headerVerticalPadding={12}>
      <VelorText.BodyTwo>Three dollars a month.</VelorText.BodyTwo>
    </AccordionV2>
    <AccordionV2
      initiallyExpanded
      Header={question}
      SubHeader={() => <VelorText.Caption>One price for all accounts</VelorText.Caption>}
      verticalSpacing={2}
    >
      <VelorText.BodyTwo>Three dollars a month.</VelorText.BodyTwo>
    </AccordionV2>
  </>
);

export const examples = { Cards, Circles, Accordions, Bar: () => <HorizontalBar marginVertical={8} /> };

import { StyleSheet } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { LabelledImage } from '../../../../design/widgets/basics/LabelledImage';
import { TranslatingNumber } from './TranslatingNumber';

const isDigit = (character: string) => /^\d$/.test(character);

/** Figure whose digits roll into place. Screen readers get it as one text. */
export const AnimatingAmountText = ({ children: amount }: { children: string }) => (
  <LabelledImage text={amount}>
    <Row aria-hidden style={styles.figure}>
      {Array.from(amount, (character, index) =>
        isDigit(character) ? (
          <TranslatingNumber key={`digit ${index}`}>{character}</TranslatingNumber>
        ) : (
          <VelorText.MoneyTwo key={`sign ${index}`} color="text.onCash">
            {character}
          </VelorText.MoneyTwo>
        ),
      )}
    </Row>
  </LabelledImage>
);

const styles = StyleSheet.create({ figure: { justifyContent: 'center' } });

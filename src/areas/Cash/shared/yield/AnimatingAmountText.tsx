import { StyleSheet } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Spoken } from '../../../../design/widgets/basics/Spoken';
import { TranslatingNumber } from './TranslatingNumber';

const isDigit = (character: string) => /^\d$/.test(character);

/** Figure whose digits roll into place. Screen readers get it as one text. */
export const AnimatingAmountText = ({ children: amount }: { children: string }) => (
  <Spoken text={amount}>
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
  </Spoken>
);

const styles = StyleSheet.create({ figure: { justifyContent: 'center' } });

import { StyleSheet, View } from 'react-native';

import { splitAmount } from '../../../core/format/splitAmount';
import { VelorText } from '../../../design/foundations/text/Text';
import { useFittingScale } from '../../../design/foundations/text/useFittingScale';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';

// Largest width of one digit, and the width of the cents.
const measures = { figureWidth: 27, besides: 52 };

/** A total in the largest type of the app. Shows dashes if it is 0 or unknown. */
export const MoneyHeadline = ({ total }: { total?: number | null }) => {
  const isFendo = useFendoEnabled();
  const { dollars, cents } = total ? splitAmount(total) : { dollars: '$---.--', cents: '' };
  const scale = useFittingScale(dollars, measures);
  const wholeSize = { fontSize: scale * (isFendo ? 44 : 48) };
  const centsSize = { fontSize: scale * (isFendo ? 32 : 24) };
  const Whole = isFendo ? VelorText.MoneyOne : VelorText.Heading2;
  const Cents = isFendo ? VelorText.MoneyTwo : VelorText.Heading3;
  return (
    <View role="heading" accessible accessibilityLabel={cents ? `${dollars}.${cents}` : dollars} style={styles.row}>
      <Whole role="none" style={[!isFendo && styles.dollars, wholeSize]}>
        {dollars}
      </Whole>
      {cents !== '' && (
        <Cents role="none" style={[isFendo ? styles.raised : styles.cents, centsSize]}>{`.${cents}`}</Cents>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  dollars: { lineHeight: 56 },
  cents: { lineHeight: 36 },
  raised: { marginBottom: 3 },
});

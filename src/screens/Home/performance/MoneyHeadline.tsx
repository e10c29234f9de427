import { StyleSheet, View } from 'react-native';

import { splitAmount } from '../../../core/format/splitAmount';
import { VelorText } from '../../../design/foundations/text/Text';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';

/** A total in the largest type of the app; one that is 0 or unknown is not put in figures. */
export const MoneyHeadline = ({ total }: { total?: number | null }) => {
  const isFendo = useFendoEnabled();
  const { dollars, cents } = total ? splitAmount(total) : { dollars: '$---.--', cents: '' };
  const Whole = isFendo ? VelorText.MoneyOne : VelorText.Heading2;
  const Cents = isFendo ? VelorText.MoneyTwo : VelorText.Heading3;
  return (
    <View role="heading" accessible accessibilityLabel={cents ? `${dollars}.${cents}` : dollars} style={styles.row}>
      <Whole role="none" style={!isFendo && styles.whole}>
        {dollars}
      </Whole>
      {cents !== '' && <Cents role="none" style={isFendo ? styles.raised : styles.cents}>{`.${cents}`}</Cents>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  whole: { fontSize: 48, lineHeight: 56 },
  cents: { fontSize: 24, lineHeight: 36 },
  raised: { marginBottom: 3 },
});

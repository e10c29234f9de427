/*
 * Centers an amount over an image from the service, with an optional label above it. The cents are
 * nested in the text of the dollars, so both wrap and align as one text.
 */
import { StyleSheet, View } from 'react-native';

import { splitAmount } from '../../../core/format/splitAmount';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImageBackground, type ServerImage } from '../../../design/server/SduiImage';

type DrawerMoneyDisplayProps = { label?: string; money: number; imageAsset: ServerImage };

/** Amount over a background image. */
export const DrawerMoneyDisplay = ({ label, money, imageAsset }: DrawerMoneyDisplayProps) => {
  // Neither part contains the decimal point, so it is added before the cents. Rounding carries
  // over: 19.996 is shown as $20.00.
  const { dollars, cents } = splitAmount(money);
  return (
    <SduiImageBackground imageAsset={imageAsset} resizeMode="contain">
      <View style={styles.display}>
        {Boolean(label) && <VelorText.SubtitleTwo centered>{label}</VelorText.SubtitleTwo>}
        <VelorText.MoneyOne centered color="accent.core">
          {dollars}
          <VelorText.MoneyDisplayCents_DEPRECATED color="accent.core">{`.${cents}`}</VelorText.MoneyDisplayCents_DEPRECATED>
        </VelorText.MoneyOne>
      </View>
    </SduiImageBackground>
  );
};

const styles = StyleSheet.create({ display: { alignItems: 'center', justifyContent: 'center', minHeight: 100 } });

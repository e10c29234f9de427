/*
 * Lists the payments of a month, grouped under the name of each account. Accounts without earnings
 * are filtered out first, so no heading stands above an empty group. Each payment is a pressable
 * row, and pressing it moves the screen stack to the details, with the id and type of that payment
 * as the topic.
 */
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiImage } from '../../../../design/server/SduiImage';
import type { MonthlySummary } from './schema';
import { type GoToScreen, ScreenType } from './useScreenStack';

/**
 * Derived from the summary's schema type, so a change to the schema shows up here.
 */
type Earning = MonthlySummary['accounts'][number]['earnings'][number];

/**
 * The row knows neither its position nor the screen stack: the list decides about the border and
 * supplies the press handler.
 */
type EarningsBreakdownItemProps = Earning & { showBottomBorder: boolean; onItemPress: () => void };

/**
 * Passed as props and again in the style, so both agree.
 */
const pictureSize = { width: 32, height: 32 };

/**
 * The image address is wrapped as an asset with just a default variant, the shape that SduiImage
 * takes. The texts arrive already formatted and are shown unchanged.
 */
const EarningsBreakdownItem = ({
  label,
  datePaidFormatted,
  amountPaidFormatted,
  imageUrl,
  showBottomBorder,
  onItemPress,
}: EarningsBreakdownItemProps) => {
  // Resolved on each render, even for a row without a border, because a hook can't be called
  // conditionally. Only the bottom width is set, so the colour shows on that side alone.
  const borderColor = useColor('surface.divider');
  return (
    <PressableOpacityV2
      onPress={onItemPress}
      style={[styles.item, showBottomBorder && { borderBottomWidth: 1, borderColor }]}
    >
      <SduiImage
        {...pictureSize}
        imageAsset={{ assetUri: { default: imageUrl } }}
        resizeMode="contain"
        style={[pictureSize, styles.picture]}
      />
      <View style={styles.texts}>
        <VelorText.BodyTwo color="text.primary">{label}</VelorText.BodyTwo>
        <VelorText.BodyTwo color="text.secondary">{datePaidFormatted}</VelorText.BodyTwo>
      </View>
      <VelorText.BodyOne>{amountPaidFormatted}</VelorText.BodyOne>
    </PressableOpacityV2>
  );
};

/**
 * A border goes below each payment of an account but the last: with three earnings, indexes 0 and
 * 1 are less than 2 and get one, index 2 does not. Payments are keyed by id and groups by
 * accountId, so ids must be unique within their list.
 */
type EarningsBreakdownProps = Pick<MonthlySummary, 'accounts'> & { goToScreen: GoToScreen };

/** Payments of the month, by account. */
export const EarningsBreakdown = ({ accounts, goToScreen }: EarningsBreakdownProps) =>
  accounts
    .filter(({ earnings }) => earnings.length)
    .map(({ accountId, accountLabel, earnings }) => (
      <View key={accountId}>
        <Spacer.V spacing={1} />
        <VelorText.SubtitleTwo role="heading" color="text.primary">
          {accountLabel}
        </VelorText.SubtitleTwo>
        <Spacer.V spacing={1} />
        {earnings.map((earning, index) => (
          <EarningsBreakdownItem
            key={earning.id}
            {...earning}
            showBottomBorder={index < earnings.length - 1}
            onItemPress={() =>
              goToScreen(ScreenType.EARNING_DETAILS, { id: earning.id, paymentType: earning.paymentType })
            }
          />
        ))}
        <Spacer.V spacing={1} />
      </View>
    ));

/**
 * The radius of 16 is half the picture's 32, which makes it round. The texts take the free width
 * and push the amount to the right edge.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  picture: { borderRadius: 16 },
  texts: { flex: 1 },
});

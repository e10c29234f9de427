/*
 * Draws a bordered card that tells how far a deposit goal has been reached. The section supplies
 * the texts, and its icon, link and bar are each left out when missing. The bar is a component of
 * its own, which turns a fraction into a clamped width and resolves the server's colour for the
 * current theme.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { getColorProps } from '../../../../design/server/uiColor';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiCashStrategySectionDepositProgressFieldsFragment } from '../../../../graphql/generated/operations';
import { LearnLink } from './LearnLink';

type Section = UiCashStrategySectionDepositProgressFieldsFragment;

/**
 * Takes the non-null bar, so the card must check for it before rendering. The captions left and
 * right stand below the track and don't affect its width.
 */
const ProgressBar = ({ color, percent, left, right }: NonNullable<Section['bar']>) => {
  const { mode } = useTheme();
  // percent is a fraction, not a number up to 100. It is clamped to 0 to 1, and a missing value
  // counts as 0: 0.25 fills 25%, 1.4 fills 100% and -0.2 fills nothing.
  const filled = Math.min(Math.max(percent ?? 0, 0), 1);
  return (
    <>
      <View style={[styles.track, { backgroundColor: useColor('surface.divider') }]}>
        <View
          testID="progress"
          style={[
            styles.fill,
            { width: `${filled * 100}%`, backgroundColor: color ? getColorProps(color, mode) : undefined },
          ]}
        />
      </View>
      <Spacer.V spacing={2} />
      <Row.SpaceBetween>
        <VelorText.Caption>{left}</VelorText.Caption>
        <VelorText.Caption>{right}</VelorText.Caption>
      </Row.SpaceBetween>
    </>
  );
};

export const UiCashStrategySectionDepositProgress = ({
  section: { icon, title, body, bar, learn },
}: {
  section: Section;
}) => {
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <BorderedBox style={styles.card}>
        {icon && (
          <>
            <SduiIcon icon={icon} width={56} height={56} />
            <Spacer.V spacing={3} />
          </>
        )}
        <VelorText.Heading3 color="text.primary">{title}</VelorText.Heading3>
        <Spacer.V spacing={1} />
        <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
        <LearnLink learn={learn} />
        <Spacer.V spacing={5} />
        {bar && <ProgressBar {...bar} />}
      </BorderedBox>
    </VelorPadded>
  );
};

/**
 * The radius is half the height of 10, which gives round ends. The hidden overflow clips the fill
 * to the track, so a very short fill can't stick out of the rounded corner.
 */
const styles = StyleSheet.create({
  card: { padding: 20 },
  track: { height: 10, borderRadius: 5, overflow: 'hidden' },
  fill: { height: 10, borderRadius: 5 },
});

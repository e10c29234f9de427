/*
 * Small building blocks that the notification cards share: title, organization logo, age and a
 * footer that combines the age with a picture or play icon. They use light colours meant for a
 * picture or dark background. Missing data is accepted throughout, so cards can pass optional
 * server fields straight on.
 */
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '../../../../core/format/dateFormat';
import { DynamicIcons } from '../../../../design/foundations/icons/DynamicIcons';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { VelorTakeAvatar } from '../../shared/ImageSize';

/**
 * Cuts the title off after two lines, so a long one cannot push the footer out of the card.
 */
export const CardTitle = ({ children }: { children?: string | null }) => (
  <VelorText.SubtitleOne color="text.onMedia" numberOfLines={2} ellipsizeMode="tail">
    {children}
  </VelorText.SubtitleOne>
);

/**
 * Without a logo nothing is rendered, not even the margin below it.
 */
export const OrganizationLogo = ({ logo }: { logo?: string | null }) =>
  logo ? (
    <View style={styles.logo}>
      <SduiIcon icon={{ __typename: 'RemoteIcon', assetUri: logo }} width={44} height={16} fill="white" />
    </View>
  ) : null;

/**
 * Without a date an empty text is still rendered. It fills the left side of the footer, so the
 * icon or picture stays on the right.
 */
export const Age = ({ of }: { of?: string | null }) => (
  <VelorText.Caption color="text.onMedia" numberOfLines={2} style={styles.age}>
    {of ? dateFormat.readableDurationSince(of) : ''}
  </VelorText.Caption>
);

/**
 * A video takes precedence: with both hasVideo and a headshot, only the play icon appears.
 */
type CardFooterProps = { publishedAt?: string | null; hasVideo?: boolean | null; headshot?: string | null };

/** Age of the item, and on the right a play icon for videos or the author's picture. */
export const CardFooter = ({ publishedAt, hasVideo, headshot }: CardFooterProps) => (
  <Row.SpaceBetween style={styles.foot}>
    <Age of={publishedAt} />
    {hasVideo ? <PlayIcon /> : headshot ? <VelorTakeAvatar imageUri={headshot} /> : null}
  </Row.SpaceBetween>
);

/** Decoration only: the whole card is the button. */
export const PlayIcon = () => {
  const backgroundColor = useColorSetting_DEPRECATED('Buttons.circle.background.darkCircle');
  return (
    <View style={[styles.play, { backgroundColor }]}>
      <DynamicIcons.ClippyPlay width={12} height={12} color="white" />
    </View>
  );
};

/**
 * The footer's minimum height of 30 leaves room for the 28 point play icon, so cards with and
 * without it line up. The radius of 14 is half that size and gives a circle. The age may shrink,
 * so long text wraps beside the icon.
 */
const styles = StyleSheet.create({
  logo: { opacity: 0.7, marginBottom: 6 },
  age: { flexShrink: 1 },
  foot: { minHeight: 30, marginTop: 5 },
  play: { width: 28, height: 28, paddingLeft: 1, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});

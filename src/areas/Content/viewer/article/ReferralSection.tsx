/*
 * Shows a card that invites the reader to refer friends, with a link to the terms and a share
 * button. The title and text come from the store and the address of the terms from a hook of its
 * own; the card waits for all three, so the invitation never appears without its terms.
 */
import { StyleSheet, View } from 'react-native';

import { useReferralAgreementUrl } from '../../../../core/links';
import { useSelector } from '../../../../core/store/hooks';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { VelorLink } from '../../../../design/widgets/basics/VelorLink';
import { getReferralStrategy } from '../../../Referrals/shared/referrals';
import { ReferralsShareButton } from '../../../Referrals/shared/ShareButton';
import { ShareVelorEntryPoints } from '../../../Referrals/shared/sharing';
import { GiftDrawing } from './GiftDrawing';

/**
 * Kept outside the component, so the button gets the same object on each render.
 */
const accented = { vdlBackground: 'accent.core' } as const;

/** Invitation to refer friends. Hidden until its texts and terms are loaded. */
export const ReferralSection = () => {
  // The empty object lets the destructuring work while there is no strategy; both texts are then
  // undefined and the card stays hidden.
  const { menuLandingHeader: title, menuLandingText: text } = useSelector(getReferralStrategy) ?? {};
  const agreement = useReferralAgreementUrl();
  const { mode } = useTheme();
  const backgroundColor = useColor('surface.Z2');
  // Comes after the hooks, which must run on each render. An empty text hides the card as well.
  if (!title || !text || !agreement) return null;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <GiftDrawing />
      <Spacer.V spacing={1} />
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo allowFontScaling={false} color={mode === 'light' ? 'text.primary' : 'text.secondary'}>
        {text} <VelorLink href={agreement} title="View Terms." />
      </VelorText.BodyTwo>
      <Spacer.V spacing={6} />
      <ReferralsShareButton
        text="Share and Earn More"
        entryPoint={ShareVelorEntryPoints.CONTENT}
        buttonProps={accented}
      />
    </View>
  );
};

const styles = StyleSheet.create({ card: { margin: 20, padding: 16, borderRadius: 12 } });

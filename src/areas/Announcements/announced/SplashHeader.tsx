/*
 * Stacks a header picture and a pill in a centered column. HeaderImage gets the still image even
 * when there is a video.
 */
import { StyleSheet, View } from 'react-native';

import type { ServerImage } from '../../../design/server/SduiImage';
import { HeaderImage } from '../../Referrals/shared/HeaderImage';
import { Pill } from '../../Referrals/shared/Pill';

type ReferralSplashHeaderProps = { imageAsset: ServerImage; video?: ServerImage; pillText: string };

/** Image or short video, with a label below. */
export const ReferralSplashHeader = ({ imageAsset, video, pillText }: ReferralSplashHeaderProps) => (
  <View style={styles.header}>
    <HeaderImage icon={imageAsset} video={video} />
    <Pill text={pillText} />
  </View>
);

/**
 * The bottom padding separates the pill from a title that follows in the same header.
 */
const styles = StyleSheet.create({ header: { alignItems: 'center', gap: 12, paddingBottom: 12 } });

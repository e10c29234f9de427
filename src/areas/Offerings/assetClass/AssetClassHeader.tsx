/*
 * Maps the server's header data onto the collapsing header and puts a subtitle and a row of logos
 * beneath the title. It also owns the height constants that the page body uses to set up its
 * scroll and list, and the type of the screen data from which footer and section types are
 * derived.
 */
import { memo } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImage } from '../../../design/server/SduiImage';
import type { AssetClassScreenQuery } from '../../../graphql/generated/operations';
import { CollapsingHeader } from '../../../sdui/sections/collapsing/CollapsingHeader';
import { NAVBAR_HEIGHT } from '../../../sdui/sections/collapsing/measures';

/**
 * Used for the header's title, for the shared scroll and within `HEADER_MAX_HEIGHT`. These must
 * agree, or the collapse and the list's offset drift apart.
 */
export const TITLE_HEIGHT = 85;
/** Excluding the safe area. */
export const HEADER_MAX_HEIGHT = NAVBAR_HEIGHT + TITLE_HEIGHT;

export type AssetClassScreenData = NonNullable<AssetClassScreenQuery['uiAssetClassScreen']>;

/**
 * Passed both as props and as style, so that the two sizes can't differ.
 */
const LOGO = { width: 16, height: 16 };

type HeaderDetailsProps = Partial<Pick<NonNullable<AssetClassScreenData['header']>, 'subtitle' | 'logoImage'>>;

/**
 * The subtitle may take two lines only when there are no logos; with logos it is cut to one.
 * Without a subtitle a spacer stands in for it.
 */
const HeaderDetails = ({ subtitle, logoImage }: HeaderDetailsProps) => (
  <>
    <Spacer.V spacing={3} />
    {subtitle ? (
      <VelorText.Caption centered numberOfLines={logoImage?.length ? 1 : 2} color="text.tertiary">
        {subtitle}
      </VelorText.Caption>
    ) : (
      <Spacer.V spacing={4} />
    )}
    <Spacer.V spacing={2} />
    {logoImage?.length ? (
      <View style={styles.logos}>
        {logoImage.map((logo, index) => (
          <SduiImage key={index} {...LOGO} imageAsset={logo} resizeMode="contain" style={LOGO} />
        ))}
      </View>
    ) : null}
  </>
);

type AssetClassHeaderProps = { assetClassScreenHeader: AssetClassScreenData['header']; scrollY: Animated.Value };

export const AssetClassHeader = memo(({ assetClassScreenHeader: header, scrollY }: AssetClassHeaderProps) => (
  <CollapsingHeader
    title={header?.title}
    titleStyle="heading-3"
    collapsedTitleStyle="body-1"
    titleHeight={TITLE_HEIGHT}
    gradient={header?.ui?.gradient}
    image={header?.ui?.background?.image}
    scrollY={scrollY}
    beneathCentredTitle={<HeaderDetails subtitle={header?.subtitle} logoImage={header?.logoImage} />}
  />
));

const styles = StyleSheet.create({ logos: { flexDirection: 'row', justifyContent: 'center', gap: 5 } });

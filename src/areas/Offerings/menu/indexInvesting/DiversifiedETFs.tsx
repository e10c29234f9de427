/*
 * Shows the funds of an index offering as a horizontal strip of cards under a heading and a text.
 * A tap on a card is tracked and then leads to the page of that holding. The strip lies outside
 * the padded block, so cards can scroll up to the edges of the screen.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { useGoToHolding } from '../../../Holdings/shared/useGoToHolding';
import { AssetCard } from './AssetCard';
import type { SectionOf } from './types';

const cardStyle = {
  borderRadius: 2,
  tickerTextOverrides: { fontSize: 16, fontWeight: 'normal', marginTop: 8 },
} as const;

export const DiversifiedETFs = ({ section: { body, etfs } }: SectionOf<'diversifiedEtfsSection'>) => {
  const { mode } = useTheme();
  const trackEvent = useTrackEvent();
  const { goToHolding } = useGoToHolding();
  // Returns a handler bound to one fund. Without a holdingInfoId there is no page to go to, so the
  // tap does nothing and isn't tracked.
  const open = (ticker: string | null, holdingInfoId: string | null) => () => {
    if (!holdingInfoId) return;
    void trackEvent('holding-info--tap', { component_id: ticker });
    goToHolding({ holdingInfoId });
  };
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        <VelorText.Heading2 centered>Diversified ETFs</VelorText.Heading2>
        <Spacer.V spacing={2} />
        <VelorText.BodyOne centered>{body}</VelorText.BodyOne>
        <Spacer.V spacing={8} />
      </VelorPadded>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {etfs?.map(({ displayName, ticker, imageUri, holdingInfoId }, index) => (
          <AssetCard
            key={index}
            asset={{ name: displayName, ticker, assetUrl: imageUri?.[mode] }}
            cardStyleOverrides={cardStyle}
            onPress={open(ticker, holdingInfoId)}
          />
        ))}
      </ScrollView>
    </>
  );
};

/**
 * Each card has a right margin of 12. With the padding of 8 that leaves 20 after the last card,
 * the same as on the left.
 */
const styles = StyleSheet.create({ strip: { paddingLeft: 20, paddingRight: 8 } });

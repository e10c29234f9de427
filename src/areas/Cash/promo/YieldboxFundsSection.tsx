import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { HoldingLogoAsset } from '../../Holdings/shared/HoldingLogoAsset';
import { type MoreInfo, YieldboxDrawer } from '../shared/moreInfo/YieldboxDrawer';
import { activeBadge } from './activeBadge.data';

export const YieldboxFundRow_YieldboxPerformance = graphql(`
  fragment YieldboxFundRow_YieldboxPerformance on YieldboxFund {
    active
    displayName
    ticker
    yield
    logoUri {
      ...ImageAssetFields_Fragment
    }
    minimum
    moreInfo {
      ...YieldboxMoreInfo_YieldboxPerformance_Fragment
    }
  }
`);

export const FundsSection_Yieldbox_Fragment = graphql(`
  fragment FundsSection_Yieldbox_Fragment on YieldboxFundsSection {
    _CACHE_ID
    title
    description
    funds {
      ...YieldboxFundRow_YieldboxPerformance
    }
    footer
  }
`);

const ActiveBadge = () => (
  <View style={[styles.badge, { backgroundColor: activeBadge.background }]}>
    <VelorText.Overline overrideColor={activeBadge.text}>ACTIVE</VelorText.Overline>
  </View>
);

type YieldboxFundRowProps = {
  fundFragment: FragmentType<typeof YieldboxFundRow_YieldboxPerformance>;
  onOpen: (moreInfo: MoreInfo | null) => void;
};

const YieldboxFundRow = ({ fundFragment, onOpen }: YieldboxFundRowProps) => {
  const fund = getFragmentData(YieldboxFundRow_YieldboxPerformance, fundFragment);
  const { active, displayName, ticker, logoUri, minimum, moreInfo } = fund;
  const trackEvent = useTrackEvent();
  const borderColor = useColor('surface.divider');
  const press = () => {
    void trackEvent('yieldboxfund-row-pressed', { ticker, active: active ?? false });
    onOpen(moreInfo);
  };
  return (
    <PressableOpacityV2 onPress={press} style={[styles.row, { borderColor }]}>
      {logoUri && <HoldingLogoAsset fragmentImageAsset={logoUri} containerStyle={styles.logo} />}
      <View style={styles.names}>
        <VelorText.BodyOne numberOfLines={2}>{displayName}</VelorText.BodyOne>
        <VelorText.Caption numberOfLines={1}>{ticker}</VelorText.Caption>
      </View>
      <View style={styles.figures}>
        <VelorText.BodyOne color="text.secondary">{fund.yield}</VelorText.BodyOne>
        <VelorText.Caption>{minimum}</VelorText.Caption>
      </View>
      {active && <ActiveBadge />}
    </PressableOpacityV2>
  );
};

type YieldboxFundsSectionProps = { fundsFragment: FragmentType<typeof FundsSection_Yieldbox_Fragment> };

/** Funds that Yieldbox chooses from. Hidden when there are none. */
export const YieldboxFundsSection = ({ fundsFragment }: YieldboxFundsSectionProps) => {
  const { title, description, funds, footer } = getFragmentData(FundsSection_Yieldbox_Fragment, fundsFragment);
  const [explained, setExplained] = useState<MoreInfo | null>(null);
  if (!funds?.length) return null;
  return (
    <>
      <VelorText.Heading2 centered>{title}</VelorText.Heading2>
      <Spacer.V spacing={1.5} />
      <VelorText.BodyTwo centered color="text.secondary">
        {description}
      </VelorText.BodyTwo>
      <Spacer.V spacing={5} />
      <View style={styles.rows}>
        {funds.map((fund, index) => (
          <YieldboxFundRow key={index} fundFragment={fund} onOpen={setExplained} />
        ))}
      </View>
      {footer ? (
        <>
          <Spacer.V spacing={4} />
          <Markdown center baseTextComponent={VelorText.Caption}>
            {footer}
          </Markdown>
        </>
      ) : null}
      <YieldboxDrawer drawerInfo={explained} onDismiss={() => setExplained(null)} />
    </>
  );
};

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderWidth: 1, borderRadius: 8 },
  logo: { width: 48, height: 48 },
  names: { flex: 1 },
  figures: { alignItems: 'flex-end' },
  badge: {
    position: 'absolute',
    top: -1,
    right: -1,
    width: 50,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 8,
  },
});

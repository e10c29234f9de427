import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EarningDetails } from './EarningDetails';
import { EarningsBreakdown } from './EarningsBreakdown';
import { EarningsSummary } from './EarningsSummary';
import { Footer } from './Footer';
import { HowEarningsWork } from './HowEarningsWork';
import type { MonthlySummary } from './schema';
import { type GoToScreen, type ScreenTopic, ScreenType } from './useScreenStack';

export type Shown = { screenType?: ScreenType; screenProps: ScreenTopic; goToScreen: GoToScreen };

type MainDrawerProps = Shown & { summary: MonthlySummary };

const DrawerContent = ({ screenType, screenProps, goToScreen, summary }: MainDrawerProps) => {
  switch (screenType) {
    case ScreenType.SUMMARY:
      return <EarningsSummary title={summary.title} lineItems={summary.lineItems} goToScreen={goToScreen} />;
    case ScreenType.BREAKDOWN:
      return <EarningsBreakdown accounts={summary.accounts} goToScreen={goToScreen} />;
    case ScreenType.HOW_EARNINGS_WORK:
      return <HowEarningsWork />;
    case ScreenType.EARNING_DETAILS:
      return <EarningDetails {...screenProps} />;
    case undefined:
      return null;
  }
};

/** Top screen of the stack, with its footer. Each screen starts scrolled to the top. */
export const MainDrawer = (props: MainDrawerProps) => {
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <View style={styles.page}>
      <ScrollView
        key={props.screenType}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: footerHeight }]}
      >
        <DrawerContent {...props} />
      </ScrollView>
      <Footer
        screenType={props.screenType}
        shareCopy={props.summary.shareCopy}
        onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1, paddingHorizontal: 20 } });

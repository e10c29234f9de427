import { StyleSheet, View } from 'react-native';

import { logFailure } from '../../../../core/store/logFailure';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { LoadingPart } from '../../../../design/widgets/loading/LoadingPart';
import { useFeatureAnnouncementQuery } from '../../../../graphql/generated/operations';
import { FeatureAnnouncementType } from '../../../../graphql/generated/schema';
import type { DrawerControls } from '../../../../sdui/globalDrawer/registry';
import { MainDrawer, type Shown } from './MainDrawer';
import { yieldboxMonthlySummaryRequiredSchema } from './schema';
import { ScreenType, useScreenStack } from './useScreenStack';

const Placeholder = () => (
  <View style={styles.inset}>
    <LoadingPart>
      <LoaderBox style={styles.high} />
      <Spacer.V spacing={8} />
      <LoaderBox style={styles.low} />
    </LoadingPart>
  </View>
);

/** Loads the latest summary when the announcement has none. */
const MonthlySummaryDrawerFetchWrapper = (shown: Shown) => {
  const { data, loading, refetch } = useFeatureAnnouncementQuery({
    variables: { type: FeatureAnnouncementType.YIELDBOX_MONTHLY_SUMMARY },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const summary = yieldboxMonthlySummaryRequiredSchema.safeParse(data?.featureAnnouncement?.props).data;
  if (summary) return <MainDrawer {...shown} summary={summary} />;
  if (loading) return <Placeholder />;
  return (
    <View style={styles.inset}>
      <VelorText.BodyOne color="text.secondary">
        Sorry, there was an error fetching this information. Please try again.
      </VelorText.BodyOne>
      <Spacer.V spacing={4} />
      <View style={styles.start}>
        <Buttons.Text
          text="Try Again"
          onPress={() => void logFailure(refetch(), 'The monthly summary is still missing')}
        />
      </View>
    </View>
  );
};

const titles: Partial<Record<ScreenType, string>> = {
  [ScreenType.SUMMARY]: 'Yieldbox',
  [ScreenType.BREAKDOWN]: 'Earnings',
};

const initialStack = [ScreenType.SUMMARY];

/** Earnings of Yieldbox in one month, with their details. */
export const MonthlySummaryDrawer = ({ show, onDismiss, ...announced }: DrawerControls) => {
  const { peek: screenType, size, goBack, goToScreen, screenProps } = useScreenStack(initialStack);
  const summary = yieldboxMonthlySummaryRequiredSchema.safeParse(announced).data;
  const shown = { screenType, screenProps, goToScreen };
  return (
    <Drawer.Native
      show={show}
      onDismiss={onDismiss}
      headerVariant="close"
      title={screenType && titles[screenType]}
      HeaderLeft={size > 1 && <Buttons.Icon icon="ChevronLeft" iconWidth={20} iconHeight={20} onPress={goBack} />}
    >
      {summary ? <MainDrawer {...shown} summary={summary} /> : <MonthlySummaryDrawerFetchWrapper {...shown} />}
    </Drawer.Native>
  );
};

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 20, paddingTop: 20 },
  high: { height: 150 },
  low: { height: 40 },
  start: { alignItems: 'flex-start' },
});

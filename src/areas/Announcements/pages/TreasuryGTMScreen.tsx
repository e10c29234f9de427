import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { Templates } from '../../../design/widgets/page/templates';
import { VelorScroll } from '../../../design/widgets/simple-page/VelorScroll';
import { useFeatureAnnouncementQuery } from '../../../graphql/generated/operations';
import { FeatureAnnouncementType } from '../../../graphql/generated/schema';
import { useNavigation } from '../../../navigation/hooks';
import { withoutNulls } from '../../../utils/json';
import { Body } from '../announced/treasury/Body';
import { Footer } from '../announced/treasury/Footer';
import { Header } from '../announced/treasury/Header';
import { ImageCloseButton } from '../announced/treasury/ImageCloseButton';
import { TREASURY_GTM_DRAWER_ID, treasuryGTMAnnouncementPropsSchema } from '../announced/treasury/schema';
import { exitFeatureAnnouncementByDrawerId } from '../shared/featureAnnouncement';

const useDismiss = () => {
  const dispatch = useDispatch();
  const dismiss = () => dispatch(exitFeatureAnnouncementByDrawerId(TREASURY_GTM_DRAWER_ID));
  const { goBack } = useNavigation();
  const close = () => {
    dismiss();
    goBack();
  };
  return { dismiss, close };
};

const LaunchPage = ({ children }: PropsWithChildren) => (
  <PageContainer name="treasury-gtm">
    <Templates.Basic>
      <ImageCloseButton onPress={useDismiss().close} />
      {children}
    </Templates.Basic>
  </PageContainer>
);

export const NoDataScreen = ({ children }: PropsWithChildren) => (
  <LaunchPage>
    <Header isModal={false} />
    <View style={styles.middle}>{children}</View>
  </LaunchPage>
);

/** Launch of the Treasury strategy, as a separate page. */
export const TreasuryGTMScreen = () => {
  const { dismiss } = useDismiss();
  const { data, loading, refetch } = useFeatureAnnouncementQuery({
    variables: { type: FeatureAnnouncementType.TREASURY_GTM },
    fetchPolicy: 'network-only',
  });
  const content = treasuryGTMAnnouncementPropsSchema.safeParse(withoutNulls(data?.featureAnnouncement?.props)).data;
  if (!content) {
    return (
      <NoDataScreen>
        {loading ? (
          <Spinner />
        ) : (
          <>
            <VelorText.BodyOne color="text.secondary">There was an error. Please try again.</VelorText.BodyOne>
            <Spacer.V spacing={3} />
            <View>
              <Buttons.Link text="Try Again" onPress={() => void logFailure(refetch())} />
            </View>
          </>
        )}
      </NoDataScreen>
    );
  }
  return (
    <LaunchPage>
      <VelorScroll>
        <View>
          <Header isModal={false} />
          <VelorPadded horizontalOnly useFlex={false} style={styles.text}>
            <Body {...content} />
          </VelorPadded>
        </View>
      </VelorScroll>
      <VelorPadded useFlex={false} style={styles.foot}>
        <Footer onDismiss={dismiss} />
      </VelorPadded>
    </LaunchPage>
  );
};

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { paddingTop: 20 },
  foot: { paddingTop: 12 },
});

import { StyleSheet } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { useInvestmentQuestionnaireIntroContentQuery } from '../../../graphql/generated/operations';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useNavigating } from '../shared/useNavigating';
import { QuestionnaireLoading } from './QuestionnaireLoading';
import { SduiSplashScreen } from './SduiSplashScreen';

const ROUTE = 'FundingV3/InvestmentQuestionnaire/Intro';

/** Offers a questionnaire about outside investments before a split is recommended. */
export const InvestmentQuestionnaireIntro = () => {
  const dispatch = useDispatch();
  const { setState, navigateToNextScreen } = useFundingFlowContext();
  const { isNavigating, navigate } = useNavigating();
  const { data, loading, refetch } = useInvestmentQuestionnaireIntroContentQuery();
  const intro = data?.investmentQuestionnaireIntroContent;
  if (loading && !intro) return <QuestionnaireLoading />;
  if (!intro) return <ErrorSimplePage screenName={ROUTE} retry={refetch} />;

  // Investors who skipped the questions can come back and answer them.
  const leave = (skipInvestmentQuestionnaire: boolean) => {
    setState({ flow: { skipInvestmentQuestionnaire } });
    navigate(navigateToNextScreen);
  };
  const skip = () => {
    void dispatch(trackEvent('tapped-skip-investment-questionnaire'));
    leave(true);
  };
  const handleContinue = () => {
    void dispatch(trackEvent('tapped-continue', { Current_screen: ROUTE }));
    leave(false);
  };
  return (
    <SduiSplashScreen
      title={intro.title}
      body={intro.body}
      imageAsset={intro.backgroundImage}
      AppBar={
        <AppBar.ConnectedBackRow
          CTA={
            intro.skipButtonLabel ? (
              <VDLButton
                variant="tertiary"
                fixed={false}
                style={styles.skip}
                text={intro.skipButtonLabel}
                onPress={skip}
              />
            ) : undefined
          }
        />
      }
      Button={
        <VDLButton
          variant="primary"
          text={intro.continueButtonLabel ?? 'Continue'}
          loading={isNavigating}
          onPress={handleContinue}
        />
      }
    />
  );
};

// Aligns the label with the page margin.
const styles = StyleSheet.create({ skip: { paddingRight: 0 } });

import { StyleSheet, View } from 'react-native';

import type { ProfileRecord } from '../../../core/accounts/records';
import { trackEvent } from '../../../core/analytics/facade';
import { VELOR_2_FEATURES } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { riskProfile } from '../../Onboarding/shared/riskProfile';
import { isUnsuitable } from '../../Onboarding/shared/riskProfileState';
import {
  getInvestingHorizonDisplay,
  getInvestingStyleDisplay,
  getNetWorthDisplay,
} from '../../Settings/shared/financialProfile/labels';
import { SuitabilityMessage } from '../../Settings/shared/financialProfile/SuitabilityMessage';
import { SuitabilityWarningDrawer } from '../../Settings/shared/financialProfile/SuitabilityWarningDrawer';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useNavigating } from '../shared/useNavigating';
import { useRiskProfile } from '../shared/useRiskProfile';

const ROUTE = 'FundingV3/InvestmentQuestionnaire/Profile';

const rows = [
  { field: 'netWorth', title: 'Net worth (assets minus debt)', display: getNetWorthDisplay },
  { field: 'timeHorizon', title: 'Investing Horizon', display: getInvestingHorizonDisplay },
  { field: 'style', title: 'Investing Style', display: getInvestingStyleDisplay },
] as const;

const RiskProfileContent = ({ accountId, profile }: { accountId: string; profile: ProfileRecord }) => {
  const dispatch = useDispatch();
  const hasMessages = useFeatureFlag(VELOR_2_FEATURES, false);
  const { isOpen, toggle } = useToggle();
  const edit = (field: string) => {
    void dispatch(trackEvent('tapped-edit-profile', { profileType: field }));
    dispatch(riskProfile.goToRiskProfileEditV2(field, accountId));
  };
  return (
    <>
      {hasMessages && isUnsuitable({ income: profile.income, netWorth: profile.netWorth }) && (
        <>
          <SuitabilityMessage
            title="Some investment strategies may not be suitable based on your profile."
            showInfoButton
            onPress={toggle}
          />
          <SuitabilityWarningDrawer showDrawer={isOpen} onDismiss={toggle} />
        </>
      )}
      <List>
        {rows.map(({ field, title, display }) => (
          <ListItem.Pencil key={field} title={title} subtitle={display(profile[field])} onPress={() => edit(field)} />
        ))}
      </List>
    </>
  );
};

/** Shows the profile on which the recommendation will be based, for a last check. */
export const RiskProfile = () => {
  const dispatch = useDispatch();
  const { state, navigateToNextScreen } = useFundingFlowContext();
  const { isNavigating, navigate } = useNavigating();
  const { profile, loading, retry } = useRiskProfile(state.accountId);
  const borderTopColor = useColor('surface.divider');
  if (!loading && !profile) return <ErrorSimplePage screenName={ROUTE} retry={retry} />;

  const handleContinue = () => {
    void dispatch(trackEvent('tapped-continue-investment-questionnaire'));
    navigate(navigateToNextScreen);
  };
  return (
    <PageContainer name={ROUTE}>
      <Templates.Basic>
        <TemplateElements.Header
          appBarTitle={profile && 'Confirm your Profile'}
          appBarSubtitle={
            profile && (
              <VelorText.BodyTwo color="text.secondary">
                We use this information to personalize your portfolio recommendation
              </VelorText.BodyTwo>
            )
          }
        />
        {profile ? (
          <TemplateElements.Body>
            <Spacer.V spacing={4} />
            <RiskProfileContent accountId={profile.accountId} profile={profile} />
          </TemplateElements.Body>
        ) : (
          <Spinner flex={1} />
        )}
        {profile && (
          <TemplateElements.Footer>
            <View style={[styles.foot, { borderTopColor }]}>
              <VDLButton variant="primary" text="Continue" loading={isNavigating} onPress={handleContinue} />
            </View>
          </TemplateElements.Footer>
        )}
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ foot: { borderTopWidth: 1, paddingTop: 16 } });

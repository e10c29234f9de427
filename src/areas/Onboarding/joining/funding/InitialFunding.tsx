import { admin } from '../../../../core/accounts/admin';
import { gotoYieldboxPromo } from '../../../../core/accounts/current';
import { trackEvent } from '../../../../core/analytics/facade';
import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { ENABLE_YIELDBOX } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { goto } from '../../../../core/navigation/commands';
import { gotoHomeTab } from '../../../../core/navigation/places';
import { generalAccountIdSelector } from '../../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { showError } from '../../../../core/store/showError';
import type { Thunk } from '../../../../core/store/types';
import { useColor } from '../../../../design/foundations/theme/colors';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { useQuery } from '../../../../graphql/hooks';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { useSending } from '../../../../navigation/useSending';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { loadOffering } from '../../../Offerings/shared/loadMenu';
import { VelorMenuTransferScreen_Query } from '../../../Offerings/shared/offeringsMenu';
import { gotoStrategy } from '../../../Strategy/shared/gotoStrategy';
import { Drawing } from '../intro/Drawing';
import { FendoIllustration, useStartInvestingFendoIcon } from '../intro/illustrations';
import { IntroScreen } from '../intro/IntroScreen';
import type { FundingSplash } from '../steps';
import { useSkipWithoutTexts } from './useSkipWithoutTexts';

const ARK = 'ark-ventures';

type InvitationProps = {
  name: string;
  splash?: FundingSplash;
  skipCtaCopy?: string;
  isLoading?: boolean;
  onContinue: () => void;
};

/** Asks for the first deposit. */
const Invitation = ({ name, splash, skipCtaCopy, isLoading, onContinue }: InvitationProps) => {
  const dispatch = useDispatch();
  const uri = useStartInvestingFendoIcon();
  const backgroundColor = useColor('surface.background');
  if (!splash) return null;
  return (
    <FullStoryView fillParent name={name} style={{ backgroundColor }}>
      <IntroScreen
        Icon_LEGACY={<Drawing name="growth" />}
        icon={<FendoIllustration uri={uri} />}
        title={splash.title ?? ''}
        subtitle={splash.subtitle ?? ''}
        skipCtaCopy={skipCtaCopy}
        handleClose={() => dispatch(gotoHomeTab())}
        PrimaryButton={
          <VDLButton
            variant="primary"
            text={splash.continueButtonLabel ?? 'Continue'}
            loading={isLoading}
            onPress={onContinue}
          />
        }
      />
    </FullStoryView>
  );
};

/** With several accounts the flow asks which one to use. */
const addToPortfolio: Thunk = (dispatch, getState) => {
  void dispatch(trackEvent('add-funds-pressed', { strategyKey: ARK, actionRequired: false }));
  const state = getState();
  const hasSeveral = admin.selectActiveAccounts(state).length > 1;
  void dispatch(
    openFundingFlow('single-strategy-flow', {
      accountId: hasSeveral ? undefined : generalAccountIdSelector(state),
      destinationType: 'custom',
      destinations: [{ percent: 1, destination: ARK, amount: 0 }],
    }),
  );
};

export const OnboardingInitialFunding = ({ navigation }: ScreenProps<'OnboardingInitialFunding'>) => {
  const { splash, isFundingInSpecificStrategy = false } = navigation.state.params ?? {};
  const dispatch = useDispatch();
  const accountId = useSelector(generalAccountIdSelector) ?? undefined;
  const onContinue = () =>
    void dispatch(
      isFundingInSpecificStrategy
        ? gotoStrategy(ARK, { accountId, ctaOverride: { label: 'Add to Portfolio', action: addToPortfolio } })
        : openFundingFlow('default-funding-flow', { accountId }),
    );
  useSkipWithoutTexts(splash, onContinue);
  return <Invitation name="OnboardV2" splash={splash} onContinue={onContinue} />;
};

export const OnboardingInitialCashFunding = ({ navigation }: ScreenProps<'OnboardingInitialCashFunding'>) => {
  const { splash } = navigation.state.params ?? {};
  const dispatch = useDispatch();
  const hasYieldbox = useFeatureFlag(ENABLE_YIELDBOX, false);
  const accountId = useSelector(generalAccountIdSelector) ?? '';
  const onContinue = () => {
    if (hasYieldbox) dispatch(gotoYieldboxPromo(accountId));
    else void dispatch(gotoStrategy('velor-treasury', { accountId }));
  };
  useSkipWithoutTexts(splash, onContinue);
  return <Invitation name="OnboardV2CashInitialFunding" splash={splash} onContinue={onContinue} />;
};

const offerings = ['managed-stocks', 'index-investing'];

export const OnboardingInitialMenuFunding = ({ navigation }: ScreenProps<'OnboardingInitialMenuFunding'>) => {
  const { splash, accountId, velorMenuChoice } = navigation.state.params ?? {};
  const dispatch = useDispatch();
  const { isSending, send } = useSending();
  // Preload: the press seldom has to wait then.
  useQuery(VelorMenuTransferScreen_Query);

  const openOffering = async (velorOfferingKey: string) => {
    const onSelect = () => void dispatch(openFundingFlow('default-funding-flow', { velorOfferingKey }));
    try {
      return await loadOffering(velorOfferingKey, onSelect);
    } catch (error) {
      if (splash) throw error;
      return gotoHomeTab();
    }
  };
  const onContinue = () => {
    if (velorMenuChoice && offerings.includes(velorMenuChoice)) {
      void send(() => openOffering(velorMenuChoice), showError);
    } else dispatch(goto('OnboardingInvest', { accountId }));
  };
  useSkipWithoutTexts(splash, onContinue);
  return (
    <Invitation
      name="OnboardV2MenuInitialFunding"
      splash={splash}
      skipCtaCopy="Invest Later"
      isLoading={isSending}
      onContinue={onContinue}
    />
  );
};

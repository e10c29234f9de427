/*
 * Shows the crypto agreements and moves the funding flow on once they are accepted. _CryptoLegal
 * is the layout and gets its state through props, while CryptoLegalScreen connects it to the
 * accept call and to navigation. A tap on Agree runs these in order: first the acceptance, then
 * the next screen.
 */
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { back } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { FloatingFooter } from '../../../design/widgets/page/FloatingFooter';
import { VelorScroll } from '../../../design/widgets/simple-page/VelorScroll';
import { CryptoHeaderBackground } from '../../Withdrawals/shared/CryptoHeaderBackground';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useNavigating } from '../shared/useNavigating';
import { CryptoTerms } from './CryptoTerms';
import { useAcceptCryptoLegalAgreements } from './useAcceptCryptoLegalAgreements';

type CryptoLegalProps = { onAgreePress: () => void; inFlight: boolean };

/**
 * Gets dispatch itself, so _CryptoLegal needs no back handler among its props but has to be
 * rendered under the store's provider.
 */
const Header = () => {
  const dispatch = useDispatch();
  return <CryptoHeaderBackground iterationCount={1} onBack={() => dispatch(back())} />;
};

/**
 * The footer sits outside VelorScroll, so the Agree button does not scroll away with the terms.
 */
export const _CryptoLegal = ({ onAgreePress, inFlight }: CryptoLegalProps) => (
  <VelorBackground useSafeAreaView={false}>
    <VelorScroll>
      <Header />
      <VelorPadded horizontalOnly useFlex={false}>
        <Spacer.V spacing={7} />
        <VelorText.Heading2>Crypto legal agreements</VelorText.Heading2>
        <Spacer.V spacing={4} />
        <CryptoTerms />
        <Spacer.V spacing={20} />
      </VelorPadded>
    </VelorScroll>
    <FloatingFooter showDivider={false}>
      <VDLButton variant="primary" text="Agree" loading={inFlight} onPress={onAgreePress} />
    </FloatingFooter>
  </VelorBackground>
);

/** Terms of the crypto custodian, which must be accepted before investing in crypto. */
export const CryptoLegalScreen = () => {
  const { state, navigateToNextScreen } = useFundingFlowContext();
  const { inFlight, acceptCryptoLegalAgreements } = useAcceptCryptoLegalAgreements();
  const { isNavigating, navigate } = useNavigating();
  const agree = async () => {
    // Navigation waits for the result of the acceptance and starts only if it is truthy. Otherwise
    // the user stays on this page and can tap Agree again.
    if (await acceptCryptoLegalAgreements({ accountId: state.accountId ?? '' })) navigate(navigateToNextScreen);
  };
  // The button shows as loading through both steps: inFlight covers the acceptance and
  // isNavigating the move to the next screen. With just one of them it would look idle during the
  // other.
  return (
    <FullStoryView name="FundingV3/CryptoLegal" trackRendered fillParent>
      <_CryptoLegal onAgreePress={() => void agree()} inFlight={inFlight || isNavigating} />
    </FullStoryView>
  );
};

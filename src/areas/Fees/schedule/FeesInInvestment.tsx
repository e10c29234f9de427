/*
 * Loads the fee schedule of an account and shows the fees, a spinner or an error page. Data is
 * checked before the loading state, so a cached answer is visible while a newer one is on its way.
 * All three outcomes receive the same `onBack`, which keeps the back button consistent. The
 * exported screen only feeds navigation parameters into this component.
 */
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useFeesScheduleScreenQuery } from '../../../graphql/generated/operations';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import type { FundingDestination } from '../../Funding/shared/fundingState';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';
import { FeesSchedulePage } from './FeesSchedulePage';

/**
 * Has its own header, so that the user can leave while the request is still running.
 */
const Loading = ({ onBack }: { onBack?: () => void }) => {
  // Called even when `onBack` is given, because a hook can't be conditional.
  const goBack = useGoBack();
  return (
    <PageContainer name="FeeExplainer/FeesSchedule">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.CenteredTitleRow left={<BackButton onPress={onBack ?? goBack} />} />
        </TemplateElements.Header>
        <TemplateElements.Body disableScroll>
          <Spinner flex={1} />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

type FeesInInvestmentProps = {
  /** Defaults to the account in the switcher. */
  accountId?: string;
  /** Planned investment. Without it the page shows the fees of what the account holds. */
  destinations?: Pick<FundingDestination, 'amount' | 'destination'>[];
  isRecurringTargetPortfolioDeposit?: boolean;
  /** Replaces the default of going back. */
  onBack?: () => void;
};

const FeesInInvestment = ({
  accountId,
  destinations = [],
  isRecurringTargetPortfolioDeposit,
  onBack,
}: FeesInInvestmentProps) => {
  const chosenId = useSelector(generalAccountIdSelector);
  // `||` lets an empty id fall back to the chosen account too. Destinations are renamed for the
  // query: `{ amount: 1000, destination: 'uplands' }` is sent as `{ amount: 1000, strategyKey:
  // 'uplands' }`. The array is new on each render, but Apollo compares variables by value, so this
  // alone starts no new request.
  const { data, loading, refetch } = useFeesScheduleScreenQuery({
    variables: {
      accountId: accountId || chosenId,
      destinations: destinations.map(({ amount, destination }) => ({ amount, strategyKey: destination })),
      isRecurringTargetPortfolioDeposit,
    },
    // A deposit may have settled since and changed the fee.
    fetchPolicy: 'cache-and-network',
  });
  useRefreshOnReturn(refetch);
  // Fees that are known stay on screen when a refresh fails.
  if (data?.feesSchedule) return <FeesSchedulePage {...data.feesSchedule} onBack={onBack} />;
  // Reached only without fees. A finished request ends in the error page both when it failed and
  // when it returned a null schedule, and retrying runs the same query again.
  return loading ? <Loading onBack={onBack} /> : <ErrorBoundaryFallback onBack={onBack} retry={refetch} />;
};

export default FeesInInvestment;

type Props = ScreenProps<'FundingV3/FeeExplainer/FeesInInvestment'>;

/**
 * Passes no `onBack`, so the loading page uses its default of going back. If `destinations` is
 * undefined, the component's default turns it into an empty list.
 */
export const FeesInInvestmentScreen = ({ navigation }: Props) => (
  <FeesInInvestment
    accountId={navigation.getParam('accountId')}
    destinations={navigation.getParam('destinations')}
    isRecurringTargetPortfolioDeposit={navigation.getParam('isRecurringTargetPortfolioDeposit')}
  />
);

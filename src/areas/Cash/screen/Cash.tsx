import { ENABLE_YIELDBOX } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { refetchActive } from '../../../core/graphql/refetchActive';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { FullScreenError } from '../../../design/widgets/error-pages/FullScreenError';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { useCashScreenQuery, useYieldboxSettingQuery } from '../../../graphql/generated/operations';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { YieldboxScreen } from '../Yieldbox/YieldboxScreen';
import { AccountSelectorConnected } from './AccountSelectorConnected';
import { CashScreenBody } from './CashScreenBody';
import { CashScreenLoader } from './CashScreenLoader';

const refresh = () => refetchActive('CashScreen');

type Navigation = ScreenProps<'Strategy/CashV2'>['navigation'];

/** Cash page as described by the service. */
const CashScreen = ({ accountId, navigation }: { accountId: string; navigation: Navigation }) => {
  const { data, error, loading, refetch } = useCashScreenQuery({
    variables: { accountId: accountId || null },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refresh);
  const screen = data?.uiCashStrategyScreen;
  if (!screen) {
    return loading ? <CashScreenLoader /> : <FullScreenError error={error} refetch={refetch} />;
  }
  const choose = (chosen: string) => navigation.setParams({ accountId: chosen });
  return (
    <PageContainer name="Strategy/Cash">
      <CashScreenBody
        uiCashScreen={screen}
        sectionIdParam={navigation.getParam('sectionId')}
        ctaOverride={navigation.getParam('ctaOverride')}
        previewOnly={navigation.getParam('previewOnly')}
        CTA={<AccountSelectorConnected selectedAccountId={accountId} onChoose={choose} variant="dark-light" />}
      />
    </PageContainer>
  );
};

/** Cash page of an account, with or without Yieldbox. Remounted when the account changes. */
export const Cash = ({ navigation }: ScreenProps<'Strategy/CashV2'>) => {
  const generalAccountId = useSelector(generalAccountIdSelector);
  const accountId = navigation.getParam('accountId') || generalAccountId || '';
  const hasYieldbox = useYieldboxSettingQuery().data?.user?.settings?.yieldboxEnabled;
  const isYieldboxOn = useFeatureFlag(ENABLE_YIELDBOX, false);
  if (hasYieldbox && isYieldboxOn && accountId) {
    return <YieldboxScreen key={accountId} accountId={accountId} onBackPress={navigation.getParam('onBackPress')} />;
  }
  return <CashScreen key={accountId} accountId={accountId} navigation={navigation} />;
};

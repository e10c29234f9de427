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
import { useIsPreview } from '../../Strategy/shared/useIsPreview';
import { YieldboxScreen } from '../Yieldbox/YieldboxScreen';
import { AccountSelectorConnected } from './AccountSelectorConnected';
import { CashScreenBody } from './CashScreenBody';
import { CashScreenLoader } from './CashScreenLoader';

const refresh = () => refetchActive('CashScreen');

type Navigation = ScreenProps<'Strategy/CashV2'>['navigation'];

type CashScreenProps = { accountId: string; navigation: Navigation; isWaiting: boolean };

/** Cash page as described by the service. */
const CashScreen = ({ accountId, navigation, isWaiting }: CashScreenProps) => {
  const { data, error, loading, refetch } = useCashScreenQuery({
    variables: { accountId: accountId || null },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refresh);
  const isPreview = useIsPreview();
  const screen = data?.uiCashStrategyScreen;
  if (isWaiting || (!screen && loading)) return <CashScreenLoader />;
  if (!screen) return <FullScreenError error={error} refetch={refetch} />;
  const choose = (chosen: string) => navigation.setParams({ accountId: chosen });
  return (
    <PageContainer name="Strategy/Cash">
      <CashScreenBody
        uiCashScreen={screen}
        sectionIdParam={navigation.getParam('sectionId')}
        ctaOverride={navigation.getParam('ctaOverride')}
        previewOnly={isPreview}
        CTA={<AccountSelectorConnected selectedAccountId={accountId} onChoose={choose} variant="dark-light" />}
      />
    </PageContainer>
  );
};

/** Cash page of an account, with or without Yieldbox. Remounted when the account changes. */
export const Cash = ({ navigation }: ScreenProps<'Strategy/CashV2'>) => {
  const generalAccountId = useSelector(generalAccountIdSelector);
  const accountId = navigation.getParam('accountId') || generalAccountId || '';
  const setting = useYieldboxSettingQuery();
  const isYieldboxOn = useFeatureFlag(ENABLE_YIELDBOX, false);
  const mayHaveYieldbox = isYieldboxOn && accountId !== '';
  if (mayHaveYieldbox && setting.data?.user?.settings?.yieldboxEnabled) {
    return <YieldboxScreen key={accountId} accountId={accountId} onBackPress={navigation.getParam('onBackPress')} />;
  }
  // Loads the page meanwhile: most investors have no Yieldbox.
  const isWaiting = mayHaveYieldbox && setting.loading && !setting.data;
  return <CashScreen key={accountId} accountId={accountId} navigation={navigation} isWaiting={isWaiting} />;
};

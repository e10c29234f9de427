/*
 * Builds the cash page of one account and holds what its sections share. The screen query supplies
 * the performance that is handed down to them, the account query the account type. A waiting page
 * is shown until there is a performance and the account query has answered or failed; after that,
 * data, preview mode and a feature flag decide which sections appear. The dismissed banner and the
 * open tax explanation are kept in page memory and changed by callbacks. Every hook runs before
 * the early return and has to stay above it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { IRAAccountTypes } from '../../../core/accounts/constants';
import type { AccountType } from '../../../core/accounts/records';
import { screen } from '../../../core/analytics/facade';
import { YIELDBOX_ACTIVITY_CENTER } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { refetchActive } from '../../../core/graphql/refetchActive';
import { refreshMovements } from '../../../core/graphql/refreshMovements';
import { useDispatch } from '../../../core/store/hooks';
import { SectionSeparator } from '../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { WaitingPage } from '../../../design/widgets/error-pages/WaitingPage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useAccountQuery } from '../../../graphql/generated/operations';
import { FaqTopic } from '../../../graphql/generated/schema';
import { useQuery } from '../../../graphql/hooks';
import { useGoBack } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useInert } from '../../../platform/inert';
import { FAQSection } from '../../../sdui/faq/FAQSection';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { ShareButton } from '../../Referrals/shared/ShareButton';
import { useYieldboxBranchOptions, yieldboxShareMessage } from '../../Referrals/shared/shareTexts';
import { ShareVelorEntryPoints } from '../../Referrals/shared/sharing';
import { useIsPreview } from '../../Strategy/shared/useIsPreview';
import { YieldboxScreen_Query } from '../shared/preload/YieldboxScreen_Query';
import { YieldboxCurrentYieldSection } from '../shared/yield/YieldboxCurrentYieldSection';
import { usePreloadedTaxes, YieldboxTaxesExplainerModal } from './taxes/YieldboxTaxesExplainerModal';
import { YieldboxActivitySection } from './YieldboxActivitySection';
import { YieldboxBalanceSection } from './YieldboxBalanceSection';
import { YieldboxBanner } from './YieldboxBanner';
import { YieldboxFooter } from './YieldboxFooter';
import { YieldboxFunds } from './YieldboxFunds';
import { YieldboxStatusSection } from './YieldboxStatusSection';

/**
 * Shared by the waiting page and the loaded page, so that both go by one name.
 */
const PAGE = 'Strategy/Yieldbox';

/**
 * The template's own bar is turned off, and this row stands in for it with the back and share
 * buttons.
 */
const Header = ({ onBack }: { onBack: () => void }) => {
  const branchOptions = useYieldboxBranchOptions();
  return (
    <TemplateElements.Header appBarType="none">
      <AppBar.CenteredTitleRow
        left={<BackButton onPress={onBack} />}
        right={
          <ShareButton
            text="Share"
            buttonType="text"
            entryPoint={ShareVelorEntryPoints.YIELDBOX_HEADER}
            shareMessage={yieldboxShareMessage}
            branchOptions={branchOptions}
          />
        }
        verticalAlign="center"
      />
    </TemplateElements.Header>
  );
};

/** Refreshes everything at once, so that all figures are from the same day. */
const refresh = () => Promise.all([refetchActive('YieldboxScreen_Query', 'Account', 'Activities'), refreshMovements()]);

/**
 * First state of the page memory. Callbacks later pass just the flag that changes, so dismissing
 * the banner says nothing about the tax explanation.
 */
const begin = () => ({ isBannerAway: false, isExplainingTaxes: false });

type YieldboxScreenProps = { accountId: string; onBackPress?: () => void };

/** Cash page of an account with Yieldbox. */
export const YieldboxScreen = ({ accountId, onBackPress }: YieldboxScreenProps) => {
  const dispatch = useDispatch();
  // Runs once per mount as long as dispatch stays the same. The void matters: without it, the
  // effect would return the result of dispatch, and React would take that for a cleanup.
  useEffect(() => void dispatch(screen('yieldbox-page-view')), [dispatch]);
  // Cached data is shown at once while the network is asked again. With
  // notifyOnNetworkStatusChange, loading also turns true during a refetch, so the waiting page can
  // tell a new attempt from a failed one. YieldboxBanner updates the cache under these same
  // variables, so change both together.
  const query = useQuery(YieldboxScreen_Query, {
    variables: { input: { accountId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  // Read here for the account type alone. The balance section runs the same query for the cash
  // figure.
  const { data: ofAccount, loading: isLoadingAccount } = useAccountQuery({ variables: { accountId } });
  usePreloadedTaxes({ accountId });
  useRefreshOnReturn(refresh);
  const isPreview = useIsPreview();
  const isActivityShown = useFeatureFlag(YIELDBOX_ACTIVITY_CENTER, false);
  const [{ isBannerAway, isExplainingTaxes }, remember] = usePageMemory(begin);
  // Spread on the view around the page while the tax explanation is open. The modal is rendered
  // beside that view, not inside it, so that it is not affected as well.
  const inert = useInert(isExplainingTaxes);
  const goBack = useGoBack();
  const onBack = onBackPress ?? goBack;

  const performance = query.data?.yieldboxPerformance;
  // A cached performance is enough to leave the waiting page, even while a request is running. The
  // account query holds the page back only while it loads without data; if it fails, the page goes
  // on without an account type.
  if (!performance || (isLoadingAccount && !ofAccount)) {
    // If there is a performance, only the account is missing. The screen query may then be done,
    // with its loading false, and the waiting page would take that for the end. So loading is
    // forced to true and placed after the spread to replace the query's own.
    const loading = query.loading || Boolean(performance);
    return <WaitingPage name={PAGE} query={{ ...query, loading }} onBack={onBack} />;
  }
  const accountType = ofAccount?.account?.accountType ?? undefined;
  // The cast has no effect at run time. An unknown or missing type is not in the list, so the page
  // treats it as no IRA and offers the tax explanation.
  const isIRA = IRAAccountTypes.includes(accountType as AccountType);
  const { currentYield, status, yieldboxBanners, fundsSection, disclosureMarkdown } = performance;
  // Only the first banner is shown, and none in a preview. The flag is not tied to a promptId, so
  // after one is dismissed the next does not move up while the memory lasts.
  const banner = isBannerAway || isPreview ? undefined : yieldboxBanners?.[0];
  // The body has no padding of its own, so that the separators and the carousel can use the full
  // width, and the other sections add theirs through VelorPadded. A preview also drops the footer,
  // and with it the Transfer button.
  return (
    <View style={styles.page}>
      <View {...inert} style={styles.page}>
        <PageContainer name={PAGE}>
          <Templates.Basic>
            <Header onBack={onBack} />
            <TemplateElements.Body paddingVal={0}>
              <Spacer.V spacing={8} />
              {currentYield && <YieldboxCurrentYieldSection yieldFragment={currentYield} isActivated />}
              <Spacer.V spacing={8} />
              <VelorPadded horizontalOnly useFlex={false}>
                <YieldboxStatusSection statusFragment={status} />
                {banner && (
                  <YieldboxBanner
                    banner={banner}
                    accountId={accountId}
                    onDismiss={() => remember({ isBannerAway: true })}
                  />
                )}
                <YieldboxBalanceSection accountId={accountId} yieldboxPerformance={performance} />
              </VelorPadded>
              <SectionSeparator spacing={8} />
              {fundsSection && (
                <YieldboxFunds
                  section={fundsSection}
                  onExplainTaxes={isIRA ? undefined : () => remember({ isExplainingTaxes: true })}
                />
              )}
              {isActivityShown && (
                <>
                  <SectionSeparator spacing={8} />
                  <VelorPadded horizontalOnly useFlex={false}>
                    <YieldboxActivitySection accountType={accountType} />
                  </VelorPadded>
                </>
              )}
              <SectionSeparator spacing={8} />
              <VelorPadded horizontalOnly useFlex={false}>
                <FAQSection topic={FaqTopic.YIELDBOX} />
                {disclosureMarkdown ? (
                  <Markdown baseTextComponent={VelorText.BodyOne}>{disclosureMarkdown}</Markdown>
                ) : null}
              </VelorPadded>
              <Spacer.V spacing={10} />
            </TemplateElements.Body>
            {!isPreview && (
              <TemplateElements.Footer variant="bordered">
                <YieldboxFooter accountId={accountId} />
              </TemplateElements.Footer>
            )}
          </Templates.Basic>
        </PageContainer>
      </View>
      <YieldboxTaxesExplainerModal
        accountId={accountId}
        isOpen={isExplainingTaxes}
        onDismiss={() => remember({ isExplainingTaxes: false })}
      />
    </View>
  );
};

/**
 * Used on both nested views: each has to fill its parent, or the page inside would lose its full
 * height.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });

/*
 * Asks how an IRA is to be funded and sends each answer down its own path. A regular contribution
 * or an investment from cash goes through answer, which records it in the funding flow, while a
 * rollover opens a global drawer picked by the status of an earlier recommendation. The account
 * comes from the flow and that status from a query, and the options are shown once both are there.
 */
import { getIconUrl } from '../../../core/rest/contentUrls';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { BoxButton } from '../../../design/widgets/buttons/BoxButton';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useGetRolloverRecommendationStatusQuery } from '../../../graphql/generated/operations';
import { useGlobalDrawer } from '../../../sdui/globalDrawer/useGlobalDrawer';
import { type Callout, CalloutItems } from '../../Retirement/shared/CalloutItems';
import { AccountMissing } from '../shared/AccountMissing';
import { useAnswerFundingType } from '../shared/useAnswerFundingType';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useIndividualFundingStrategyKey } from '../shared/useIndividualFundingStrategyKey';

/**
 * Derives both theme icons from one name: 'done_all' gives done_all.svg and done_all_dark.svg. A
 * new icon therefore needs both files under these names.
 */
const callout = (icon: string, text: string): Callout => ({
  icon: { assetUri: { light: getIconUrl(`${icon}.svg`), dark: getIconUrl(`${icon}_dark.svg`) } },
  title: { text },
});

/**
 * Built once when the module loads, so CalloutItems gets the same array on each render.
 */
const rolloverCallouts = [
  callout('access_time', 'Done in 2 minutes'),
  callout('done_all', 'Track progress in-app'),
  callout('support_agent', 'Support ready'),
];

/** Asks how an IRA is funded. A rollover leaves the flow for its own pages. */
export const FundingTypeV2 = () => {
  // A cached status is shown at once while the server is asked again, so the options can appear
  // early and a changed warning still arrives.
  const { data, error, refetch } = useGetRolloverRecommendationStatusQuery({ fetchPolicy: 'cache-and-network' });
  const { account } = useFundingAccount();
  const { individualFundingStrategyKey } = useIndividualFundingStrategyKey();
  const { openDrawer } = useGlobalDrawer();
  const answer = useAnswerFundingType();
  // The early returns stand below the last hook, because React needs the same hooks in the same
  // order on each render.
  if (!account) return <AccountMissing />;
  // An error takes over the page only when there is no data. If a refresh fails while a cached
  // status exists, the options stay usable.
  if (error && !data) return <ErrorSimplePage retry={refetch} />;

  // The cash amount decides whether the third option appears: at 0 it is left out. It is also left
  // out when the strategy being funded is 'cash', since the money would then go from cash to cash.
  const { accountId, accountLabel, cash } = account;
  // Runs from a box that is rendered only once data exists, so a missing warning means the server
  // reported none, not that the status is still loading. A null rolloverRecommendation counts as
  // no warning too and leads straight to the account type drawer.
  const startRollover = () => {
    const warning = data?.rolloverRecommendation?.previousRecommendationWarning;
    if (!warning) openDrawer('account_type_drawer', { accountId });
    else {
      // Any warning leads to the warning drawer, but just this value sets hasRejected to true. A
      // warning value added later would open the same drawer with false.
      const hasRejected = warning === 'PREVIOUSLY_NOT_RECOMMENDED';
      openDrawer('previous_rollover_recommendation_warning_drawer', { accountId, hasRejected });
    }
  };

  return (
    <PageContainer name="FundingV3/FundingType">
      <Templates.Basic>
        <TemplateElements.Header />
        {!data ? (
          <Spinner flex={1} />
        ) : (
          <TemplateElements.Body>
            <Spacer.V spacing={4} />
            <VelorText.Heading2>{`How would you like to fund your ${accountLabel} account?`}</VelorText.Heading2>
            <Spacer.V spacing={10} />
            <BoxButton
              title="Regular Contribution"
              subtitle="This involves making an annual contribution, subject to IRS limits. Choose this option if you’re not rolling over an outside IRA, 401(k), or 403(b)"
              onPress={() => answer('new')}
            />
            <BoxButton
              title="Rollover Contribution"
              subtitle="This involves rolling over an outside IRA, 401(k), or 403(b) to your Velor IRA."
              onPress={startRollover}
            >
              <CalloutItems items={rolloverCallouts} />
            </BoxButton>
            {cash > 0 && individualFundingStrategyKey !== 'cash' && (
              <BoxButton
                title="Invest From Velor Cash"
                subtitle="Invest cash that has already been contributed to your retirement account through a regular contribution or rollover. This investment is not a contribution for tax purposes and will not affect your contribution limits."
                onPress={() => answer('cash')}
              />
            )}
          </TemplateElements.Body>
        )}
      </Templates.Basic>
    </PageContainer>
  );
};

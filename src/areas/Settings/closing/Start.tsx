import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useIsSubmitting } from '../../../core/submission/submitOnce';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import {
  type CloseAccountScreenCopyQuery,
  useCloseAccountScreenCopyQuery,
} from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { closeAccount } from './closeAccount';
import { DoubleCheckDrawer, FaqDrawer } from './intervalFundDrawers';
import { IntervalFundTable } from './IntervalFundTable';
import { useIsEmpty } from './useIsEmpty';
import { useStep } from './useStep';
import { useTrackWhenShown } from './useTrackWhenShown';

type Copy = NonNullable<CloseAccountScreenCopyQuery['closeAccountScreenCopy']>;

const current_screen = 'accountclosure/closingaccount';
const SHOWN_EVENT = 'Accountclosure/closingaccount';
const DRAWER_EVENT = 'Accountclosure/intervalfundmodal';

const Body = ({ copy }: { copy: Copy }) => (
  <>
    {copy.intervalFundSubheader ? (
      <>
        <VelorText.SubtitleOne>{copy.intervalFundSubheader}</VelorText.SubtitleOne>
        <Spacer.V spacing={3} />
      </>
    ) : null}
    {copy.bodyText ? (
      <Markdown isMobile baseTextComponent={VelorText.BodyOne} listItemSpacing={3}>
        {copy.bodyText}
      </Markdown>
    ) : null}
    {copy.intervalFundTable && <IntervalFundTable {...copy.intervalFundTable} />}
    {copy.iraWithIntervalClosureFeeSubheader ? (
      <>
        <Spacer.V spacing={6} />
        <VelorText.SubtitleOne>{copy.iraWithIntervalClosureFeeSubheader}</VelorText.SubtitleOne>
        <Spacer.V spacing={2} />
      </>
    ) : null}
    {copy.iraWithIntervalClosureFeeBody ? (
      <Markdown isMobile baseTextComponent={VelorText.BodyOne}>
        {copy.iraWithIntervalClosureFeeBody}
      </Markdown>
    ) : null}
    <Spacer.V spacing={6} />
  </>
);

const Page = ({ accountId, copy }: { accountId: string; copy: Copy }) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const accountType = useSelector((state) => admin.getAccountType(accountId, state));
  const { isLoading, isEmpty } = useIsEmpty(accountId);
  const isSubmitting = useIsSubmitting();
  const [drawer, setDrawer] = useState<'check' | 'faq'>();
  const dismiss = () => setDrawer(undefined);
  useTrackWhenShown(SHOWN_EVENT, {
    current_screen: SHOWN_EVENT,
    accountType,
    hasIntervalFunds: Boolean(copy.intervalFundTable),
  });

  const { intervalFundDoubleCheckDrawer, intervalFundFaqDrawer, intervalFundViewFaqText } = copy;
  const continueClosing = () => dispatch(closeAccount.leaveStart(Boolean(copy.intervalFundTable)));
  const press = () => {
    void track('clicked-continue-cta', { current_screen });
    if (intervalFundDoubleCheckDrawer) {
      void track(DRAWER_EVENT, { current_screen: DRAWER_EVENT.toLowerCase(), accountType });
      setDrawer('check');
    } else if (isEmpty) void dispatch(closeAccount.closeAccount('close/start'));
    else continueClosing();
  };
  const isBusy = isSubmitting || (isLoading && !intervalFundDoubleCheckDrawer);
  return (
    <PageContainer name="CloseStart">
      <Templates.Basic>
        <TemplateElements.Header
          appBarTitle={copy.title ?? ''}
          appBarBackRowCTA={
            intervalFundViewFaqText ? (
              <Buttons.Text
                text={intervalFundViewFaqText}
                onPress={() => {
                  void track('clicked-view-faq', { current_screen });
                  setDrawer('faq');
                }}
              />
            ) : undefined
          }
        />
        <TemplateElements.Body style={styles.body}>
          <Body copy={copy} />
        </TemplateElements.Body>
        {copy.ctaText !== '' && (
          <TemplateElements.Footer variant="bordered">
            <Buttons.Primary
              active
              text={copy.ctaText ?? 'Continue'}
              pressed={isBusy}
              loading={isBusy}
              onPress={press}
            />
          </TemplateElements.Footer>
        )}
      </Templates.Basic>
      {intervalFundDoubleCheckDrawer && (
        <DoubleCheckDrawer
          {...intervalFundDoubleCheckDrawer}
          show={drawer === 'check'}
          onDismiss={dismiss}
          onAgree={continueClosing}
        />
      )}
      {intervalFundFaqDrawer && <FaqDrawer {...intervalFundFaqDrawer} show={drawer === 'faq'} onDismiss={dismiss} />}
    </PageContainer>
  );
};

const Loading = () => (
  <VelorBackground>
    <Spinner flex={1} />
  </VelorBackground>
);

const Loaded = ({ accountId }: { accountId: string }) => {
  // Never cached, because the copy contains amounts, dates and fees.
  const { data, loading, refetch } = useCloseAccountScreenCopyQuery({
    variables: { accountId },
    fetchPolicy: 'network-only',
  });
  useRefreshOnReturn(refetch);
  const copy = data?.closeAccountScreenCopy;
  if (copy) return <Page key={accountId} accountId={accountId} copy={copy} />;
  return loading ? <Loading /> : <ErrorSimplePage screenName="CloseStart" retry={refetch} />;
};

export const CloseStart = () => {
  useStep('close/start');
  const accountId = useSelector((state) => closeAccount.getSelectedAccountId(state));
  return accountId ? <Loaded accountId={accountId} /> : <Loading />;
};

const styles = StyleSheet.create({ body: { paddingTop: 16 } });

import { useEffect, useEffectEvent } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { newRecurring } from '../../Funding/shared/newRecurring';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { usePermitted } from '../../Onboarding/shared/identity/usePermitted';
import { selectRecurringAndAugment } from '../shared/automaticDepositsState';
import { automaticDeposits } from './automaticDeposits';
import { nextRunText } from './nextRunText';

const addRecurringDeposit = openFundingFlow('default-funding-flow', {
  ...newRecurring,
  investingPreference: 'diy_preference',
});

const Loading = () => (
  <>
    <LoaderBox animated style={{ height: 48 }} />
    <Spacer.V spacing={6} />
  </>
);

/** Recurring deposits of all accounts. */
export const RecurringTransferList = () => {
  const dispatch = useDispatch();
  const permitted = usePermitted();
  const transfers = useSelector(selectRecurringAndAugment);
  const isLoading = useSelector((state) => automaticDeposits.getLoading(state));
  const listed = useSelector((state) => state.automaticDeposits.listed);
  const refresh = () => dispatch(automaticDeposits.fetchRecurringTransfers());
  useRefreshOnReturn(refresh);
  const isNotRequested = listed === 'not yet' && !isLoading;
  const request = useEffectEvent(() => void logFailure(refresh()));
  useEffect(() => {
    if (isNotRequested) request();
  }, [isNotRequested]);

  return (
    <PageContainer name="RecurringInvestmentList" refreshable refresh={refresh}>
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Recurring Investments" />
        <TemplateElements.Body>
          {listed === 'failed' && !isLoading ? (
            <ErrorBody refetch={refresh} />
          ) : (
            <>
              <Spacer.V spacing={4} />
              {!transfers.length &&
                (listed !== 'yes' ? (
                  <Loading />
                ) : (
                  <>
                    <VelorText.BodyOne color="text.secondary">
                      Once you set up automatic deposits you can find them here.
                    </VelorText.BodyOne>
                    <Spacer.V spacing={6} />
                  </>
                ))}
              <List>
                {transfers.map(({ recurringTransferId, uiSummary, nextRun, accountLabel }) => (
                  <ListItem.Text
                    key={recurringTransferId}
                    title={uiSummary}
                    subtitle={[nextRunText(nextRun, 'MMM dd, yyyy'), accountLabel].filter(Boolean).join(' ∙ ')}
                    onPress={permitted('Deposit', automaticDeposits.gotoAutomaticDeposit(recurringTransferId))}
                  />
                ))}
                <ListItem.Text title="Add Recurring Deposit" onPress={permitted('Deposit', addRecurringDeposit)} />
              </List>
            </>
          )}
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { contentUrl } from '../../../core/config/config';
import { ENABLE_EDIT_RECURRING, ENABLE_MANAGE_RECURRING, ENABLE_RECURRING_RECEIPT_V2 } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { MISSING_REQUEST } from '../../../core/store/networkReducer';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useGoBack } from '../../../navigation/hooks';
import { useOpenLink } from '../../../navigation/openLink';
import { isLevelfill, type RecurringTransfer } from '../shared/automaticDepositsState';
import { ResultToast } from '../shared/ResultToast';
import { NO_LONGER_THERE } from './automaticDeposits';
import type { CoreRecurringTransfer } from './coreRecurringTransfer';
import { ManageRecurringModal } from './ManageRecurringModal';
import { MissingTransfer } from './MissingTransfer';
import { type DeletionOptions, RecurringDepositCancelButton } from './RecurringDepositCancelButton';
import { RecurringTransferSchedule } from './RecurringTransferSchedule';
import { useEditRecurring } from './useEditRecurring';
import { useRecurringTransfer } from './useRecurringTransfer';

const DISCLOSURES = `${contentUrl}/disclosures/Levelfills_Risks_and_Disclosures.pdf`;

type Transfer = { listed: RecurringTransfer; core: CoreRecurringTransfer };

const Body = ({ listed, core }: Transfer) => {
  const openUrl = useOpenLink();
  const hasSchedule = useFeatureFlag(ENABLE_RECURRING_RECEIPT_V2, false);
  return (
    <>
      {hasSchedule ? (
        <RecurringTransferSchedule recurringTransfer={listed} status={core.status} />
      ) : (
        <List>
          {listed.uiDetails?.map(({ label, value }) => (
            <ListItem.Text key={label} overline={label ?? ''} title={value} />
          ))}
        </List>
      )}
      {isLevelfill(core) && (
        <>
          <Spacer.V spacing={4} />
          <VelorText.Caption onPress={() => openUrl(DISCLOSURES)} hitSlop={12}>
            <VelorUnderline>View Disclosures</VelorUnderline>
          </VelorText.Caption>
        </>
      )}
    </>
  );
};

type ActionsProps = { core: CoreRecurringTransfer; onManage: () => void; onDelete: () => void };

const Actions = ({ core, onManage, onDelete }: ActionsProps) => {
  const edit = useEditRecurring(core);
  const canEdit = useFeatureFlag(ENABLE_EDIT_RECURRING, false);
  const canManage = useFeatureFlag(ENABLE_MANAGE_RECURRING, false);
  return (
    <>
      {core.status === 'paused' && (
        <>
          <VelorText.Caption centered>This investment is paused.</VelorText.Caption>
          <Spacer.V spacing={4} />
        </>
      )}
      {canEdit && (
        <>
          <Buttons.Primary active text={canManage ? 'Manage' : 'Edit'} onPress={canManage ? onManage : edit} />
          <Spacer.V spacing={3} />
        </>
      )}
      {isLevelfill(core) && !canManage && <Buttons.Tertiary text="Edit Levelfill" onPress={edit} />}
      <Buttons.Destructive
        text={isLevelfill(core) ? 'Delete Levelfill' : 'Delete Recurring Investment'}
        onPress={onDelete}
      />
    </>
  );
};

type DetailsProps = DeletionOptions & { recurringTransferId: string; showBackButton?: boolean };

/** Details of a recurring deposit or Levelfill, with its actions. */
export const RecurringInvestmentEditDetails = ({
  recurringTransferId,
  showBackButton = false,
  ...deletion
}: DetailsProps) => {
  const trackEvent = useTrackEvent();
  const goBack = useGoBack();
  const [showCancelDrawer, setShowCancelDrawer] = useState(false);
  const { transfer: known, isGone, hasFailed } = useRecurringTransfer(recurringTransferId);
  // While a deletion from this page runs, the transfer stays on screen until the page closes.
  const transfer = isGone && !showCancelDrawer ? undefined : known;
  const [isManaging, setIsManaging] = useState(false);
  const [toast, setToast] = useState('');
  const core = transfer?.core;
  const title = core && isLevelfill(core) ? 'Levelfill' : 'Recurring Transfer';
  const missing = isGone ? NO_LONGER_THERE : MISSING_REQUEST.errorMsg;
  const askToDelete = () => {
    setShowCancelDrawer(true);
    void trackEvent('tapped-disable-recurring');
  };

  return (
    <PageContainer name="RecurringInvestmentEdit">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.CenteredTitleRow left={showBackButton && <BackButton onPress={goBack} />} title={core && title} />
        </TemplateElements.Header>
        {transfer ? (
          <TemplateElements.Body>
            <Spacer.V spacing={4} />
            <Body {...transfer} />
            <Spacer.V spacing={6} />
          </TemplateElements.Body>
        ) : (
          <MissingTransfer reason={hasFailed ? missing : undefined} />
        )}
        {toast !== '' && (
          <View style={styles.toast}>
            <ResultToast key={toast} isDone message={toast} onClose={() => setToast('')} />
          </View>
        )}
        {core && (
          <TemplateElements.Footer variant="bordered">
            <Actions core={core} onManage={() => setIsManaging(true)} onDelete={askToDelete} />
          </TemplateElements.Footer>
        )}
      </Templates.Basic>
      {core && (
        <>
          <ManageRecurringModal
            recurringTransfer={core}
            isOpen={isManaging}
            setIsOpen={setIsManaging}
            setToast={setToast}
          />
          <RecurringDepositCancelButton
            {...deletion}
            recurringTransferId={recurringTransferId}
            showCancelDrawer={showCancelDrawer}
            setShowCancelDrawer={setShowCancelDrawer}
            isLevelfill={isLevelfill(core)}
          />
        </>
      )}
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  toast: { height: 56, marginHorizontal: 20, marginBottom: 16 },
});

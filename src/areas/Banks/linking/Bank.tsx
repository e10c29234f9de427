import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { loadPendingTransfers } from '../../../core/accounts/current';
import type { BankRecord } from '../../../core/accounts/records';
import { leavePage } from '../../../core/navigation/places';
import { bankLinkingLogger } from '../../../core/reporting/loggers';
import { SessionEnded } from '../../../core/session';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import type { StoreState } from '../../../core/store/types';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { touches } from '../../../design/foundations/layout/touches';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useNavigation } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { gotoVerifyMicroDeposit } from '../shared/microVerify';
import { type Result, ResultToast } from '../shared/ResultToast';
import { isWaitingForDeposits, WAITING_FOR_DEPOSITS } from '../shared/waitingForDeposits';
import { bank as bankSlice } from './bank';
import { PendingTransferDrawer, UnlinkDrawer, UNLINKED } from './UnlinkDrawers';

const VelorPlaidStartButton = ({ bankId }: { bankId: string }) => {
  const dispatch = useDispatch();
  const pageKey = useNavigation().state.key;
  const isVerifying = useSelector((state) => bankSlice.isVerifying(state, bankId));
  const token = useRef('');
  useEffect(() => {
    const keepToken = async () => {
      token.current = await dispatch(bankSlice.fetchVerificationToken(bankId));
    };
    void logFailure(keepToken());
  }, [bankId, dispatch]);
  const verify = () => {
    const fetched = token.current;
    // Each window needs a token of its own.
    token.current = '';
    void dispatch(bankSlice.verify(bankId, fetched, leavePage(pageKey)));
  };
  return isVerifying ? <Spinner /> : <Buttons.Primary active text="Verify" onPress={verify} />;
};

const Information = ({ title, label, subtitle }: BankRecord) => (
  <>
    <VelorText.Heading2>Bank Information</VelorText.Heading2>
    {title || label ? (
      <>
        <Spacer.V spacing={7} />
        <VelorText.Overline color="text.secondary">Name</VelorText.Overline>
        <Spacer.V spacing={1} />
        <VelorText.BodyOne>{title || label}</VelorText.BodyOne>
      </>
    ) : null}
    <Spacer.V spacing={5} />
    <VelorText.Overline color="text.secondary">Info</VelorText.Overline>
    <Spacer.V spacing={1} />
    <VelorText.BodyOne>{subtitle}</VelorText.BodyOne>
  </>
);

const BankPage = ({ record }: { record: BankRecord }) => {
  const dispatch = useDispatch();
  const pageKey = useNavigation().state.key;
  const [drawer, setDrawer] = useState<'none' | 'unlink' | 'pending'>('none');
  const [isAsking, setIsAsking] = useState(false);
  const banks = useSelector((state) => admin.getBanks(state));
  const newest = banks.find(({ id }) => id === record.id);
  // The bank may have been unlinked while the page was locked.
  const [result, setResult] = useState(newest ? undefined : UNLINKED);

  const askToUnlink = async () => {
    setIsAsking(true);
    try {
      const pending = await dispatch(loadPendingTransfers(record.accountId));
      setDrawer(pending.length ? 'pending' : 'unlink');
    } catch (error) {
      if (error instanceof SessionEnded) return;
      // Unlinking is offered all the same: the service decides whether it is possible.
      bankLinkingLogger.error('The pending transfers of a bank could not be loaded', error);
      setDrawer('unlink');
    } finally {
      setIsAsking(false);
    }
  };
  const endUnlinking = (ended: Result) => {
    setDrawer('none');
    setResult(ended);
  };
  const closeToast = () => {
    setResult(undefined);
    if (result?.isDone) dispatch(leavePage(pageKey));
  };

  const close = () => setDrawer('none');
  const canUnlink = Boolean(newest) && !result?.isDone;
  const unlink = (
    <Buttons.Text
      text="Unlink"
      textColor={canUnlink ? 'text.onButton.danger' : 'states.inactive'}
      active={canUnlink}
      loading={isAsking}
      hitSlop={16}
      onPress={askToUnlink}
    />
  );
  return (
    <PageContainer name="Bank">
      <SimplePage
        AppBar={<AppBar.ConnectedBackRow CTA={unlink} />}
        Body={<Information {...record} />}
        Footer={
          <VelorPadded flex={0} horizontalOnly>
            {newest && isWaitingForDeposits(newest) && (
              <>
                <VelorText.BodyTwo centered color="text.secondary">
                  {WAITING_FOR_DEPOSITS}
                </VelorText.BodyTwo>
                <Spacer.V spacing={3} />
              </>
            )}
            {newest?.needsVerification ? (
              <Buttons.Primary active text="Verify" onPress={() => dispatch(gotoVerifyMicroDeposit())} />
            ) : (
              newest?.plaidVerificationStatus === 'pending_manual_verification' && (
                <VelorPlaidStartButton bankId={record.id} />
              )
            )}
            {result && (
              <View style={[touches.none, { flexDirection: 'row' }]}>
                <ResultToast {...result} onClose={closeToast} />
              </View>
            )}
            <Spacer.V spacing={5} />
          </VelorPadded>
        }
      />
      <UnlinkDrawer bank={record} show={drawer === 'unlink'} onDismiss={close} onEnd={endUnlinking} />
      <PendingTransferDrawer show={drawer === 'pending'} onDismiss={close} />
    </PageContainer>
  );
};

const begin = (state: StoreState) => ({ last: admin.getSelectedBank(state) });

/** Page of one linked bank, to view, verify or unlink it. A link to a missing bank leaves the last one on screen. */
export const Bank = () => {
  const chosen = useSelector((state) => admin.getSelectedBank(state));
  const [{ last }, remember] = usePageMemory(begin);
  useEffect(() => {
    if (chosen) remember({ last: chosen });
  }, [chosen, remember]);
  const record = chosen ?? last;
  return record && <BankPage key={record.id} record={record} />;
};

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WITHDRAWALS_V2 } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import type { MFAContext } from '../../../core/graphql/links/mfa';
import { useDecodedMFAToken } from '../../../core/storage/tokenKinds';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import type { PanelProps } from '../../../design/widgets/modals/useStandaloneModal';
import { useBackPressOnMount } from '../../../navigation/hooks';
import { getIncludeDisclaimer, MFAHeader, useMFATitle } from './MFAHeader';
import { resendCode } from './resend';
import { VerifyMFA } from './VerifyMFA';

/** Only a code or the close button may end the confirmation: going back would close the page below. */
const ignoreBackPress = () => true;

type ConfirmationProps = { mfaContext: MFAContext; onExit: () => void };

const Confirmation = ({ mfaContext, onExit }: ConfirmationProps) => {
  const [mfaToken, setMfaToken] = useState(mfaContext.mfaToken);
  const hasNewWithdrawals = useFeatureFlag(WITHDRAWALS_V2, false);
  useBackPressOnMount(ignoreBackPress);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const cancel = () => {
    mfaContext.cancel();
    onExit();
  };
  const submit = async (code: string) => {
    await mfaContext.confirm(mfaToken, code);
    // The modal may already show the next operation.
    if (isOpen.current) onExit();
  };
  const sendByEmail = async () => {
    const token = await resendCode(mfaToken, 'Email');
    if (token) setMfaToken(token);
  };

  return (
    <VelorPadded horizontalOnly>
      <MFAHeader mfaContext={mfaContext} verifyMFA={useDecodedMFAToken(mfaToken)?.verifyMFA} onClose={cancel} />
      <Spacer.V spacing={5} />
      <VerifyMFA
        mfaToken={mfaToken}
        isFocused
        includeDisclaimer={getIncludeDisclaimer(mfaContext, hasNewWithdrawals)}
        onNewMfaToken={async (token) => setMfaToken(token)}
        onRequestEmailMFA={sendByEmail}
        onSubmitCode={submit}
      />
      <Spacer.V spacing={5} />
    </VelorPadded>
  );
};

const ConfirmationDialog = (props: ConfirmationProps) => (
  <View role="dialog" aria-modal aria-label={useMFATitle(props.mfaContext)} style={styles.screen}>
    <VelorBackground>
      <BasicModal ViewBody={<Confirmation key={props.mfaContext.mfaToken} {...props} />} />
    </VelorBackground>
  </View>
);

/** Asks a signed-in user for the second factor of a pending operation. */
export const MFAModal = ({ onExit, params }: PanelProps<{ mfaContext: MFAContext }>) =>
  params ? <ConfirmationDialog mfaContext={params.mfaContext} onExit={onExit} /> : null;

const styles = StyleSheet.create({ screen: { flex: 1 } });

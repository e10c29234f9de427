import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import { OnboardAppBar } from '../shared/OnboardAppBar';
import { phoneVerification } from './phoneVerification';
import { VerificationPhoneCode } from './VerificationPhoneCode';

const title = 'Verify your phone number';

export const VerifyPhoneCode = () => {
  generalLogger.log('rendered verify phoneCode');
  const dispatch = useDispatch();
  const chat = useOpenCRMChat();
  const { code, phoneNumber, sendCodeError, onboardProgressBar } = useSelector((state) => state.phoneVerification);
  const status = useSelector((state) => phoneVerification.getRequestStatus(state));
  return (
    <SimplePage
      AppBar={onboardProgressBar ? <OnboardAppBar.MultiRowBack title={title} /> : <AppBar.MultiRow title={title} />}
      Body={
        <FullStoryView exclude>
          <VerificationPhoneCode
            phoneSuffix={phoneNumber.slice(-4)}
            code={code}
            errorMessage={sendCodeError}
            onChange={(text) => dispatch(phoneVerification.setCode(text))}
          />
          <Spacer.V spacing={6} />
          <View style={styles.resend}>
            <VelorText.Button
              color="states.inactive"
              hitSlop={12}
              onPress={() => void dispatch(phoneVerification.sendSMSverification(phoneNumber, true))}
            >
              Resend code
            </VelorText.Button>
          </View>
          <CRMChatUnavailableDrawer
            visible={chat.showErrorModal}
            setVisible={chat.setModalVisible}
            message={chat.errorMessage}
          />
        </FullStoryView>
      }
      button={{
        text: 'Continue',
        status,
        onPress: () => void dispatch(phoneVerification.confirmSMScode(phoneNumber, code)),
      }}
      footerLink={{ text: 'Help', onPress: chat.onOpenCRM }}
    />
  );
};

const styles = StyleSheet.create({ resend: { alignItems: 'flex-start' } });

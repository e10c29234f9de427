import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { maskPhoneNumber } from '../../../core/format/phoneNumber';
import { velorErrorCode } from '../../../core/graphql/errors';
import { logFailure } from '../../../core/store/logFailure';
import { useStore } from '../../../core/store/hooks';
import { messageToShow } from '../../../core/store/messageToShow';
import { getUserSelector } from '../../../core/user/selectors';
import { user } from '../../../core/user/user';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';
import { SetOnboardingDataDocument } from '../../../graphql/generated/operations';
import { ErrorType } from '../../../graphql/generated/schema';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { Problem } from '../shared/Problem';
import { DetailPage } from './DetailPage';
import { DuplicateModal } from './DuplicateModal';
import { mutate } from './mutate';
import { onboardV2, tellFailure } from './onboardV2';
import { sendPhoneCode } from './sendPhoneCode';
import { useDetail } from './useDetail';

export const PhoneNumberVerification = ({ navigation }: ScreenProps<'PhoneNumberVerification'>) => {
  const { dispatch, getState } = useStore();
  const { answer: code, token, problem, isDuplicate = false, isSending, change, send } = useDetail();
  const phone = navigation.getParam('phoneNumber') ?? '';

  const confirm = async () => {
    // Once it was accepted only the way on is missing: a code is good for one time.
    if (getUserSelector(getState())?.onboardingInfo?.phone === phone) return onboardV2.continue();
    const { data } = await mutate({
      mutation: SetOnboardingDataDocument,
      variables: { input: { phone } },
      context: {
        headers: { 'Velor-MFA-Token': token ?? navigation.getParam('token') ?? '', 'Velor-MFA-Code': code },
      },
    });
    if (!data?.setOnboardingData?.success) return tellFailure();
    dispatch(user.setUserOnboardingField('phone', phone));
    return onboardV2.continue();
  };
  const tellWhatIsWrong = (error: unknown) => {
    if (velorErrorCode(error) === ErrorType.DuplicateAccount) change({ isDuplicate: true });
    return messageToShow(error, '');
  };

  const resends = useRef({ sent: 0, answered: 0 });
  const resend = async () => {
    const own = ++resends.current.sent;
    const latest = await sendPhoneCode(phone);
    if (!latest || own < resends.current.answered) return;
    resends.current.answered = own;
    change({ token: latest });
  };

  return (
    <>
      <DetailPage
        name="OnboardPhoneVerification"
        title="Enter verification code below"
        canSubmit={code !== ''}
        isSending={isSending}
        submit={() => void send(confirm, tellWhatIsWrong)}
      >
        <VelorText.BodyOne color="text.secondary">
          A code was sent to {phone ? maskPhoneNumber(phone) : 'your phone'}.
        </VelorText.BodyOne>
        <Spacer.V spacing={7} />
        <FullStoryView exclude>
          <TextInputV2_DEPRECATED
            label="Verification Code"
            placeholder="******"
            autoComplete="one-time-code"
            value={code}
            onChangeText={(answer) => change({ answer })}
          />
        </FullStoryView>
        <Problem text={problem} color="text.secondary" />
        <Spacer.V spacing={4} />
        <View style={styles.resend}>
          <VelorText.Button hitSlop={12} color="button.accent" onPress={() => void logFailure(resend())}>
            Resend Code
          </VelorText.Button>
        </View>
      </DetailPage>
      <DuplicateModal isOpen={isDuplicate} setIsOpen={(isOpen) => change({ isDuplicate: isOpen })} />
    </>
  );
};

const styles = StyleSheet.create({ resend: { alignItems: 'flex-end' } });

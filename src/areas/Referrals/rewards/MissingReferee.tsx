import { useTrackEvent } from '../../../core/analytics/facade';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useDispatch } from '../../../core/store/hooks';
import { isEmailValid } from '../../../core/validation/validators';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Announced } from '../../../design/widgets/feedback/Announced';
import { Input, InputLabel } from '../../../design/widgets/inputs/Input';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { usePageMemory } from '../../../navigation/pageMemory';
import { useSending } from '../../../navigation/useSending';
import { showAlert } from '../../../platform/alert';
import { addReferral } from './addReferral';
import { useFreshReferrals } from './useFreshReferrals';

const begin = () => ({ typed: '' });

/** Adds a friend who has joined but is missing from the list of referrals. */
export const MissingReferee = () => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const [{ typed }, remember] = usePageMemory(begin);
  const { isSending, problem, send } = useSending();
  const email = typed.trim();
  useFreshReferrals();

  const submit = async () => {
    void trackEvent('clicked-referral-missing-submit');
    const { success, message } = await dispatch(addReferral(email));
    if (!success) throw new Error(message || 'Something went wrong, please try again.');
    remember({ typed: '' });
    showAlert('Success', `${email} was successfully added as a referral.`);
  };

  return (
    <PageContainer name="referrals-v2-missing-referral">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Add Missing Referral" />
        <TemplateElements.Body>
          <VelorText.BodyOne color="text.secondary">
            If the person you invited has joined Velor but does not show up in your ‘Pending’ invite list, you can add
            their email below.
          </VelorText.BodyOne>
          <Spacer.V spacing={6} />
          <Announced>
            {problem && (
              <VelorText.BodyTwo color="states.error" style={{ marginBottom: 16 }}>
                {problem}
              </VelorText.BodyTwo>
            )}
          </Announced>
          <FullStoryView exclude>
            <Input
              placeholder="Email Address"
              maxLength={50}
              autoCapitalize="none"
              autoComplete="email"
              textContentType="emailAddress"
              keyboardType="email-address"
              returnKeyType="next"
              autoFocus
              editable={!isSending}
              value={typed}
              onChangeText={(text) => remember({ typed: text })}
            >
              <InputLabel>Email Address</InputLabel>
            </Input>
          </FullStoryView>
        </TemplateElements.Body>
        <TemplateElements.Footer flex={0}>
          <VDLButton
            variant="primary"
            text="Submit"
            active={isEmailValid(email)}
            loading={isSending}
            onPress={() => void send(submit)}
          />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};

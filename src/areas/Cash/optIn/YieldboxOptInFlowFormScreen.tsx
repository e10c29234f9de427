import { back } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { showError } from '../../../core/store/showError';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { WaitingPage } from '../../../design/widgets/error-pages/WaitingPage';
import { useYieldboxOptInFormQuery } from '../../../graphql/generated/operations';
import { graphql } from '../../../graphql/generated/typed';
import { useMutation } from '../../../graphql/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useSending } from '../../../navigation/useSending';
import { JsonForm } from '../../../sdui/form/JsonForm';
import type { FormMemory, FormValues } from '../../../sdui/form/types';
import { parseAnswers } from './answers';
import { gotoYieldboxOptInNextScreen } from './gotoYieldboxOptInNextScreen';

export const UpdateUserInfoForYieldbox = graphql(`
  mutation UpdateUserInfoForYieldbox($input: UpdateUserInfoForYieldboxInput!) {
    updateUserInfoForYieldbox(input: $input) {
      currentAddressIsValid
      taxFilingStatus
      preTaxIncome
      address {
        _CACHE_ID
        line1
        line2
        city
        state
        zipCode
      }
    }
  }
`);

const begin = (): { answered?: FormMemory } => ({});

/** Form for the answers that decide which fund is the best after taxes. */
export const YieldboxOptInFlowFormScreen = ({ navigation }: ScreenProps<'YieldboxPromo/OptInForm'>) => {
  const dispatch = useDispatch();
  const query = useYieldboxOptInFormQuery({ notifyOnNetworkStatusChange: true });
  const [updateUserInfo] = useMutation(UpdateUserInfoForYieldbox, { context: SAFE_TO_RETRY });
  const { isSending, send } = useSending();
  const [{ answered }, remember] = usePageMemory(begin);
  const form = query.data?.yieldboxOptInForm;
  if (!form?.formSchema) return <WaitingPage name="OptinForm" query={query} />;

  const complete = async (values: FormValues) => {
    const input = parseAnswers(values);
    if (!input) {
      showError();
      return;
    }
    await send(async () => {
      await updateUserInfo({ variables: { input } });
      return gotoYieldboxOptInNextScreen({ currentScreen: 'FormScreen', accountId: navigation.getParam('accountId') });
    }, showError);
  };
  return (
    <JsonForm
      title={form.formSchema.title || undefined}
      questions={form.formSchema.steps ?? []}
      schema={form.validationSchema}
      memory={answered}
      onChange={(given) => remember({ answered: given })}
      loading={isSending}
      onBack={(position) => position === 0 && dispatch(back())}
      onComplete={(values) => void complete(values)}
    />
  );
};

import { back } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import { inSession } from '../../../core/session';
import { useDispatch } from '../../../core/store/hooks';
import { showError } from '../../../core/store/showError';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import {
  useGetRolloverRecommendationFormQuery,
  usePostRolloverRecommendationFormMutation,
} from '../../../graphql/generated/operations';
import { useSending } from '../../../navigation/useSending';
import { JsonForm } from '../../../sdui/form/JsonForm';
import type { FormMemory, FormValues } from '../../../sdui/form/types';
import { isJsonObject } from '../../../utils/json';
import { useFlowMemory } from '../../Funding/shared/useFlowMemory';
import { gotoResult } from './navigation';
import { QuizLoading } from './QuizLoading';

const begin = (): { answered?: FormMemory } => ({});

/** Questions that decide whether the service recommends a rollover. */
export const RolloverRecommendationSurvey = () => {
  const dispatch = useDispatch();
  const [{ answered }, remember] = useFlowMemory(begin);
  const { isSending, send } = useSending();
  const { data, loading, refetch } = useGetRolloverRecommendationFormQuery({ fetchPolicy: 'network-only' });
  const [post] = usePostRolloverRecommendationFormMutation();
  const form = data?.rolloverRecommendation?.form;
  if (isSending || (loading && !form)) return <QuizLoading />;
  if (!form) return <ErrorSimplePage retry={refetch} />;

  const submit = (values: FormValues) =>
    send(
      async () => {
        const answer = await inSession(post({ variables: { values }, context: SAFE_TO_RETRY }));
        const id = answer.data?.postRolloverRecommendationForm?.rolloverRecommendationId;
        if (!id) throw new Error('The survey was answered without a recommendation');
        return gotoResult(id);
      },
      (error) => {
        generalLogger.error('Something went wrong submitting form: ', error);
        showError(error);
      },
    );
  return (
    <JsonForm
      title="Rollover Quiz"
      questions={form.formSchema?.steps ?? []}
      schema={form.validationSchema}
      initialValues={isJsonObject(form.values) ? form.values : undefined}
      memory={answered}
      onChange={(given) => remember({ answered: given })}
      onBack={(position) => position === 0 && dispatch(back())}
      onComplete={(values) => void submit(values)}
    />
  );
};

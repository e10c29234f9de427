import { admin } from '../../../../core/accounts/admin';
import type { ProfileRecord } from '../../../../core/accounts/records';
import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { graphQLClient } from '../../../../core/graphql/client';
import { back } from '../../../../core/navigation/commands';
import { inSession } from '../../../../core/session';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { change } from '../../../../core/submission/change';
import { SAFE_TO_RETRY } from '../../../../core/timeLimits';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { ErrorSimplePage } from '../../../../design/widgets/error-pages/ErrorSimplePage';
import { UpsertUserInfoDocument, useRiskProfileFieldFormQuery } from '../../../../graphql/generated/operations';
import { usePageMemory } from '../../../../navigation/pageMemory';
import type { ScreenProps } from '../../../../navigation/router/navigator';
import { useSending } from '../../../../navigation/useSending';
import { showAlert } from '../../../../platform/alert';
import { JsonForm } from '../../../../sdui/form/JsonForm';
import type { FormMemory, FormValues } from '../../../../sdui/form/types';
import { MAY_BE_CHANGED, riskProfile, showProfileError } from '../../../Onboarding/shared/riskProfile';
import { fetchFreshProfiles } from '../../shared/fetchSaved';
import { useRetry } from '../../shared/useRetry';
import { getFieldInitialValue, hasAnswer, toRiskProfileInputV2 } from './riskProfileFields';
import { useShowConfirmationAlert } from './useShowConfirmationAlert';

const WARNING =
  'Velor may buy or sell holdings in some of your strategies to align with your new risk profile. This trading activity may have tax consequences. Select Confirm to continue.';

const begin = (): { answered?: FormMemory } => ({});

const useRiskProfileInfo = (accountId: string) =>
  useSelector((state): ProfileRecord | undefined =>
    accountId
      ? admin.getFinancialProfileByAccount(state, accountId)
      : admin.getProfiles(state).find(({ type }) => type === 'financial'),
  );

/** Edits one field of an account's financial profile, with a form that the service describes. */
export const RiskProfileEditField = ({ navigation }: ScreenProps<'RiskProfileEditField'>) => {
  const dispatch = useDispatch();
  const field = navigation.getParam('field') ?? '';
  const profile = useRiskProfileInfo(navigation.getParam('accountId') ?? '');
  const accountId = profile?.accountId ?? '';
  const mayTrade = useShowConfirmationAlert(accountId);
  const [{ answered }, remember] = usePageMemory(begin);
  const { isSending, send } = useSending();
  const { data, loading, refetch } = useRiskProfileFieldFormQuery({
    variables: { fieldName: field },
    fetchPolicy: 'no-cache',
  });
  const form = data?.riskProfileFieldForm?.form;
  const profilesRequest = useSelector((state) => admin.profilesRequest(state));
  useRetry(profilesRequest, () => admin.fetchProfiles());

  if ((loading && !form) || (!profile && profilesRequest.inFlight)) {
    return (
      <VelorBackground>
        <VelorPadded flex={0} horizontalOnly>
          <AppBar.ConnectedBackRow />
        </VelorPadded>
        <Spinner flex={1} />
      </VelorBackground>
    );
  }
  if (!form || !profile) {
    const retry = () => Promise.all([!form && refetch(), !profile && dispatch(admin.fetchProfiles())]);
    return <ErrorSimplePage retry={retry} />;
  }

  const save = (values: FormValues) =>
    void send(async () => {
      await change<unknown>({
        send: () =>
          graphQLClient.mutate({
            mutation: UpsertUserInfoDocument,
            variables: { data: toRiskProfileInputV2(values, accountId) },
            context: SAFE_TO_RETRY,
          }),
        lookUp: async () => {
          const profiles = await dispatch(fetchFreshProfiles());
          return profiles.some((one) => one.id === profile.id && hasAnswer(one, field, values));
        },
        unknown: MAY_BE_CHANGED,
      });
      await inSession(logFailure(dispatch(admin.fetchProfiles()), 'The changed profile could not be loaded'));
      navigation.getParam('onComplete')?.();
      return back();
    }, showProfileError);

  const complete = (values: FormValues) => {
    if (field !== 'style' || !mayTrade) save(values);
    else
      showAlert('', WARNING, [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Confirm', onPress: () => save(values) },
      ]);
  };
  return (
    <FullStoryView exclude fillParent>
      <JsonForm
        title={form.formSchema?.title || undefined}
        questions={form.formSchema?.steps ?? []}
        schema={form.validationSchema}
        initialValues={getFieldInitialValue(profile, field)}
        memory={answered}
        onChange={(given) => remember({ answered: given })}
        loading={isSending}
        onBack={(position) => {
          if (position !== 0) return;
          dispatch(back());
          dispatch(riskProfile.clearFlow());
        }}
        onComplete={complete}
      />
    </FullStoryView>
  );
};

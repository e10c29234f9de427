import { formatPhoneNumber } from '../../../../core/format/phoneNumber';
import { graphQLClient } from '../../../../core/graphql/client';
import { isMFACancelledError } from '../../../../core/graphql/errors';
import { goto } from '../../../../core/navigation/commands';
import { refreshUserAndAccount } from '../../../../core/ports';
import { inSession } from '../../../../core/session';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { messageToShow } from '../../../../core/store/messageToShow';
import type { Thunk } from '../../../../core/store/types';
import { change } from '../../../../core/submission/change';
import { checkBeforeRetryText } from '../../../../core/submission/lostAnswer';
import { SAFE_TO_RETRY } from '../../../../core/timeLimits';
import {
  UpsertPersonalInfoDocument,
  type UpsertPersonalInfoMutationVariables,
} from '../../../../graphql/generated/operations';
import { useSending } from '../../../../navigation/useSending';
import { showAlert } from '../../../../platform/alert';
import { doAddressesMatch } from '../../../Onboarding/shared/recommendedAddress';
import { fetchFreshProfiles, fetchFreshUser } from '../../shared/fetchSaved';
import { addressOf, toAddressFields } from '../address';

export type PersonalInfo = NonNullable<UpsertPersonalInfoMutationVariables['data']>;

const FAILED = 'Oops something went wrong';

/** Returns no message if the user closed the prompt for the security code. */
export const explain = (error: unknown) => (isMFACancelledError(error) ? undefined : messageToShow(error, FAILED));

/** Whether the service has saved the change. */
const isSaved =
  ({ email, phone, nameInfo, address }: PersonalInfo): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    if (address) {
      const sent = toAddressFields({ ...address, zipCode: address.zip });
      const profiles = await dispatch(fetchFreshProfiles());
      return profiles.some((profile) => profile.type === 'personal' && doAddressesMatch(sent, addressOf(profile)));
    }
    const user = await dispatch(fetchFreshUser());
    if (email) return user.email?.toLowerCase() === email.toLowerCase();
    if (phone) return formatPhoneNumber(user.phone).raw === formatPhoneNumber(phone).raw;
    return user.preferredName === nameInfo?.preferredName;
  };

export const upsertPersonalInfo =
  (data: PersonalInfo): Thunk<Promise<unknown>> =>
  (dispatch) =>
    change<unknown>({
      send: () =>
        graphQLClient.mutate({ mutation: UpsertPersonalInfoDocument, variables: { data }, context: SAFE_TO_RETRY }),
      lookUp: () => dispatch(isSaved(data)),
      unknown: checkBeforeRetryText('your profile may be changed already'),
    });

/** Refreshes the user's data. A failure is only logged, because the change itself is saved. */
export const useRefreshProfile = () => {
  const dispatch = useDispatch();
  return () => inSession(logFailure(dispatch(refreshUserAndAccount()), 'The changed profile could not be loaded'));
};

/** Saves the data that a page returns, if any, refreshes the profile and opens it. */
export const useSavePersonalInfo = (success: string) => {
  const dispatch = useDispatch();
  const refreshProfile = useRefreshProfile();
  const { isSending, problem, send } = useSending();
  const save = async (give: () => PersonalInfo | Promise<PersonalInfo | undefined>) => {
    let isSaved = false;
    await send(async () => {
      const data = await give();
      if (!data) return undefined;
      await dispatch(upsertPersonalInfo(data));
      await refreshProfile();
      isSaved = true;
      return goto('Admin/Profile');
    }, explain);
    if (isSaved) showAlert(success);
  };
  return { isSending, problem, save };
};

import { SendOnboardingPhoneVerificationDocument } from '../../../graphql/generated/operations';
import { mutate } from './mutate';

/** Sends a code in a text message. What comes back must be shown together with that code. */
export const sendPhoneCode = async (phone: string) => {
  const { data } = await mutate({ mutation: SendOnboardingPhoneVerificationDocument, variables: { phone } });
  return data?.sendOnboardingPhoneVerification?.token || undefined;
};

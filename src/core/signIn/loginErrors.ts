import type { ClientLoginErrorCode } from '../../graphql/generated/schema';
import { settings } from '../config/settings';
import { graphQLErrors } from '../graphql/errors';
import { getUserSafeMessage } from '../rest/userSafeMessage';

const texts: Record<ClientLoginErrorCode, string> = {
  AccountClosed: `Sorry, your Velor account has been closed and you can no longer use the app. If you are looking for tax and/or account documents you can access them at ${settings.sites.main}`,
  InvalidEmailPassword: 'Sorry, could not find the provided email/password combination.',
  UserBlocked: 'Your account has been found to be incompliant with our Terms and Conditions.',
  UserDeactivated: 'Your account has been deactivated due to recent activity. Please contact support.',
  Unknown: 'Sorry, we could not log you in. Please try again and contact support if the error persists.',
};

const isLoginErrorCode = (code: unknown): code is ClientLoginErrorCode =>
  typeof code === 'string' && Object.hasOwn(texts, code);

/** User-facing reason for a failed log-in. */
export const formatLoginErrorMessage = (error: unknown, fallback: string) => {
  const code = graphQLErrors(error)
    .map(({ extensions }) => extensions?.code)
    .find(isLoginErrorCode);
  return code ? texts[code] : (getUserSafeMessage(error) ?? fallback);
};

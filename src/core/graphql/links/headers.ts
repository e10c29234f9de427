import { SetContextLink } from '@apollo/client/link/context';

export type GetToken = () => Promise<string | null>;

/** Adds who asks and from which app. The caller's own headers stay unless they have the same name. */
export const createHeaderLink = (getToken: GetToken, getAppHeaders: () => Record<string, string>) =>
  new SetContextLink(async ({ headers }) => {
    const token = await getToken();
    return { headers: { ...headers, authorization: token ? `Bearer ${token}` : '', ...getAppHeaders() } };
  });

import { SetContextLink } from '@apollo/client/link/context';

export type GetToken = () => Promise<string | null>;

/** Adds the token and app headers. They override the caller's headers of the same name. */
export const createHeaderLink = (getToken: GetToken, getAppHeaders: () => Record<string, string>) =>
  new SetContextLink(async ({ headers }) => {
    const token = await getToken();
    return { headers: { ...headers, authorization: token ? `Bearer ${token}` : '', ...getAppHeaders() } };
  });

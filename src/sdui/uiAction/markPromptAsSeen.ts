import { graphQLClient } from '../../core/graphql/client';
import { refreshHomeScreen } from '../../core/graphql/homeScreen';
import { generalAccountIdSelector } from '../../core/store/accountSelectors';
import { logFailure } from '../../core/store/logFailure';
import type { Thunk } from '../../core/store/types';
import { SetPromptAsSeenDocument } from '../../graphql/generated/operations';

/** Marks a prompt as seen and refreshes the home page, or the page that calls this, to show what comes next. */
export const markPromptAsSeen =
  (promptId: string, refresh: () => Promise<unknown> = refreshHomeScreen): Thunk<Promise<void>> =>
  (_, getState) => {
    const accountId = generalAccountIdSelector(getState());
    const variables = { promptId, ...(accountId && { accountId }) };
    const mark = async () => {
      await graphQLClient.mutate({ mutation: SetPromptAsSeenDocument, variables, errorPolicy: 'ignore' });
      await refresh();
    };
    return logFailure(mark(), 'A prompt could not be marked as seen');
  };

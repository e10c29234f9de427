import { graphQLClient } from '../../../core/graphql/client';
import type { Thunk } from '../../../core/store/types';
import { judge } from '../../../core/submission/judge';
import {
  RetirementRolloverDocument,
  type RetirementRolloverQuery,
  type RetirementRolloverQueryVariables,
} from '../../../graphql/generated/operations';
import { usePageMemory } from '../../../navigation/pageMemory';
import { setPageMemory } from '../../../navigation/pageMemoryState';

type Step = {
  outcome?: 'known' | 'refused' | 'unknown';
  page?: NonNullable<RetirementRolloverQuery['retirementRollover']>;
};

const begin = (): Step => ({});

const KEY = 'rollover step';

/**
 * Asks the service for one step of a rollover, and again only when somebody presses "Try Again": the question after the
 * last step begins the transfer, maybe long after, when another one has been canceled. So the page keeps the answer, and
 * no query that the lock or a refresh could repeat.
 */
export const useRolloverStep = (variables: RetirementRolloverQueryVariables) => {
  const ask = async () => {
    remember({ outcome: undefined, page: undefined });
    try {
      const { data } = await graphQLClient.query({
        query: RetirementRolloverDocument,
        variables,
        fetchPolicy: 'network-only',
      });
      const page = data?.retirementRollover ?? undefined;
      remember({ outcome: page ? 'known' : 'unknown', page });
    } catch (error) {
      remember({ outcome: judge(error) === 'no' ? 'refused' : 'unknown' });
    }
  };
  const [{ outcome, page }, remember] = usePageMemory(begin, {
    key: `${KEY} ${JSON.stringify(variables)}`,
    onBegin: () => void ask(),
  });
  return { page, isLoading: !outcome, isUnknown: outcome === 'unknown', ask };
};

/** For a press that has changed what a page shows: it asks anew, at once or when somebody comes back to it. */
export const forgetRolloverStep =
  (pageKey: string): Thunk =>
  (dispatch, getState) => {
    const { pages } = getState().pageMemory;
    const memories = pages[pageKey];
    if (!memories) return;
    const kept = Object.entries(memories).filter(([key]) => !key.startsWith(KEY));
    dispatch(setPageMemory({ pages: { ...pages, [pageKey]: Object.fromEntries(kept) } }));
  };

import { graphQLClient } from '../../../core/graphql/client';
import { useDispatch } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { judge } from '../../../core/submission/judge';
import { receiptOrAlert } from '../../../core/submission/receiptOrAlert';
import {
  RetirementRolloverDocument,
  type RetirementRolloverQuery,
  type RetirementRolloverQueryVariables,
} from '../../../graphql/generated/operations';
import { usePageMemory } from '../../../navigation/pageMemory';
import { setPageMemory } from '../../../navigation/pageMemoryState';
import { hasTimeline } from './page';

type Step = {
  outcome?: 'known' | 'refused' | 'unknown';
  page?: NonNullable<RetirementRolloverQuery['retirementRollover']>;
};

const begin = (): Step => ({});

const KEY = 'rollover step';

const late = { done: 'Your rollover is on its way', isStillAsked: () => true };

/**
 * Asks the service for one step of a rollover, and again only when somebody presses "Try Again": the question after the
 * last step begins the transfer, maybe long after, when another one has been canceled. So the page keeps the answer, and
 * no query that the lock or a refresh could repeat. Who has left the page by the time the transfer has begun is told.
 */
export const useRolloverStep = (variables: RetirementRolloverQueryVariables, startsTransfer = false) => {
  const dispatch = useDispatch();
  const ask = async () => {
    const conclude = dispatch(receiptOrAlert(late));
    remember({ outcome: undefined, page: undefined });
    try {
      const { data } = await graphQLClient.query({
        query: RetirementRolloverDocument,
        variables,
        fetchPolicy: 'network-only',
      });
      const page = data?.retirementRollover ?? undefined;
      remember({ outcome: page ? 'known' : 'unknown', page });
      if (startsTransfer && page && hasTimeline(page)) void conclude({ showReceipt: () => {} });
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

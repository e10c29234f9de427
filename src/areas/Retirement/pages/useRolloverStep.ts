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

const startedAlert = { title: 'Your rollover is on its way', isStillRequested: () => true };

/**
 * Requests one step of a rollover, and repeats that only on "Try Again": the request after the last step starts the
 * transfer. So the result is kept in page memory rather than in a query, which the lock or a refresh could repeat: that
 * would start a canceled transfer again. A notice tells that the transfer has started if the page was left meanwhile.
 */
export const useRolloverStep = (variables: RetirementRolloverQueryVariables, startsTransfer = false) => {
  const dispatch = useDispatch();
  const ask = async () => {
    const showAccepted = dispatch(receiptOrAlert(startedAlert));
    remember({ outcome: undefined, page: undefined });
    try {
      const { data } = await graphQLClient.query({
        query: RetirementRolloverDocument,
        variables,
        fetchPolicy: 'network-only',
      });
      const page = data?.retirementRollover ?? undefined;
      remember({ outcome: page ? 'known' : 'unknown', page });
      if (startsTransfer && page && hasTimeline(page)) void showAccepted({ showReceipt: () => {} });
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

/** Call after an action that changed the rollover: the page requests its step again, at once or on return. */
export const forgetRolloverStep =
  (pageKey: string): Thunk =>
  (dispatch, getState) => {
    const { pages } = getState().pageMemory;
    const memories = pages[pageKey];
    if (!memories) return;
    const kept = Object.entries(memories).filter(([key]) => !key.startsWith(KEY));
    dispatch(setPageMemory({ pages: { ...pages, [pageKey]: Object.fromEntries(kept) } }));
  };

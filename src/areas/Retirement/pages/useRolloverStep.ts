import { useState } from 'react';

import { graphQLClient } from '../../../core/graphql/client';
import { judge } from '../../../core/submission/judge';
import {
  RetirementRolloverDocument,
  type RetirementRolloverQueryVariables,
  useRetirementRolloverQuery,
} from '../../../graphql/generated/operations';
import { usePageMemory } from '../../../navigation/pageMemory';

type Step = { outcome?: 'known' | 'refused' | 'open' };

const begin = (): Step => ({});

/**
 * Asks the service for one step of a rollover, and again only when somebody presses "Try Again": the question after the
 * last step begins the transfer. The lock and a refresh repeat all that a page shows, so this shows only what is known.
 */
export const useRolloverStep = (variables: RetirementRolloverQueryVariables) => {
  const ask = async () => {
    remember({ outcome: undefined });
    try {
      const { data } = await graphQLClient.query({
        query: RetirementRolloverDocument,
        variables,
        fetchPolicy: 'network-only',
      });
      remember({ outcome: data?.retirementRollover ? 'known' : 'open' });
    } catch (error) {
      remember({ outcome: judge(error) === 'no' ? 'refused' : 'open' });
    }
  };
  const [{ outcome }, remember] = usePageMemory(begin, {
    key: `step ${JSON.stringify(variables)}`,
    onBegin: () => void ask(),
  });
  const isKnown = outcome === 'known';
  const [wasKnown] = useState(isKnown);
  const { data, loading } = useRetirementRolloverQuery({
    variables,
    skip: !isKnown,
    fetchPolicy: wasKnown ? 'cache-and-network' : 'cache-first',
  });
  return { page: data?.retirementRollover, isLoading: !outcome || loading, isOpen: outcome === 'open', ask };
};

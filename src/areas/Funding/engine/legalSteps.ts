import type { AccountRecord } from '../../../core/accounts/records';
import { graphQLClient } from '../../../core/graphql/client';
import {
  FundingAgreementsScreenCheckDocument,
  IntervalFundRiskScreenDocument,
} from '../../../graphql/generated/operations';
import type { FundingDestination } from '../shared/fundingState';
import { sumDestinationsAmount } from '../shared/mix';
import { isInvestingInCrypto } from '../shared/readState';

export type LegalStep = 'funding-agreement' | 'interval-fund-risk' | 'crypto-agreement';

type Account = Pick<AccountRecord, 'accountId'> & {
  flags: Pick<AccountRecord['flags'], 'hasAcceptedCryptoLegalAgreements'>;
};

/** Finds the legal texts to accept before money goes to these strategies. */
export const getLegalStepsFromDestinations = async (
  destinations: FundingDestination[] | undefined,
  account: Account | null | undefined,
): Promise<Set<LegalStep>> => {
  if (!destinations || !account) {
    const keys = destinations?.map(({ destination }) => destination).join();
    throw new Error(`Missing required data: account -> ${account?.accountId}, destinations -> ${keys}`);
  }
  const steps = new Set<LegalStep>();
  if (!destinations.length) return steps;

  const variables = { accountId: account.accountId, amount: sumDestinationsAmount(destinations) };
  const [agreements, risks] = await Promise.all([
    graphQLClient.query({ query: FundingAgreementsScreenCheckDocument, variables, fetchPolicy: 'cache-first' }),
    graphQLClient.query({ query: IntervalFundRiskScreenDocument, variables, fetchPolicy: 'cache-first' }),
  ]);
  if (!agreements.data || !risks.data) throw new Error('Missing data');
  const needAgreement = agreements.data.fundingFlow?.strategyRequirements?.legalAgreements?.strategyKeys;
  const atRisk = risks.data.fundingFlow?.intervalFundRiskScreenContent?.strategyRow;

  if (isInvestingInCrypto(destinations) && !account.flags.hasAcceptedCryptoLegalAgreements)
    steps.add('crypto-agreement');
  for (const { destination } of destinations) {
    if (needAgreement?.includes(destination)) steps.add('funding-agreement');
    if (atRisk?.some(({ strategyKey }) => strategyKey === destination)) steps.add('interval-fund-risk');
  }
  return steps;
};

import { FrequencyOption, getPrettyFrequencyText } from './frequency';
import type { FundingDestination, FundingRecurrence, FundingV3State } from './fundingState';

// Values derived from a flow's state alone.

export const isOwnChoice = ({ investingPreference }: FundingV3State) => investingPreference === 'diy_preference';

export const getIndividualFundingStrategyKey = ({ flowType, destinations }: FundingV3State) =>
  flowType === 'single-strategy-flow' ? (destinations?.[0]?.destination ?? null) : null;

export const getPrettyFrequencyTextFromState = ({ recurring }: FundingV3State) => {
  if (!recurring) return getPrettyFrequencyText(FrequencyOption.ONETIME);
  if (recurring.style === 'days') return getPrettyFrequencyText(FrequencyOption.MONTHLY, recurring.days ?? []);
  const option = recurring.intervalCount === 2 ? FrequencyOption.BIWEEKLY : FrequencyOption.WEEKLY;
  return getPrettyFrequencyText(option, [], recurring.dayOfWeek);
};

/** State changes for the chosen schedule, or for a single deposit. */
export const getNextRecurringValue = (schedule: FundingRecurrence | false) =>
  schedule ? { isRecurring: true, recurring: schedule } : { isRecurring: false, recurring: null };

export const isValidFrequency = ({ isRecurring, recurring }: Pick<FundingV3State, 'isRecurring' | 'recurring'>) => {
  if (!isRecurring) return true;
  if (!recurring) return false;
  return recurring.style === 'days' ? Boolean(recurring.days?.length) : (recurring.intervalCount ?? 0) > 0;
};

export const sanitizeDestinations = (destinations: FundingDestination[]) =>
  destinations.filter(({ amount }) => amount !== 0);

/** Rows with an amount, as most queries take them. */
export const toStrategyAmounts = (destinations: FundingDestination[] = []) =>
  sanitizeDestinations(destinations).map(({ destination, amount }) => ({ strategyKey: destination, amount }));

export const isInvestingInCrypto = (destinations: Pick<FundingDestination, 'destination'>[]) =>
  destinations.some(({ destination }) => destination === 'coinvault');

export const isInvestingInIntervalFunds = (
  { destinations }: FundingV3State,
  content?: { strategyRow: { strategyKey: string }[] | null } | null,
) => {
  const keys = new Set(content?.strategyRow?.map(({ strategyKey }) => strategyKey));
  return Boolean(destinations?.some(({ destination, amount }) => amount > 0 && keys.has(destination)));
};

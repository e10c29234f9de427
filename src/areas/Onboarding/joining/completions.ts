import { jsonStorage } from '../../../core/storage/jsonStorage';

/** Outlives log-outs: the onboarding for an advertised strategy is shown once per device. */
const ONBOARD_COMPLETIONS = 'ONBOARD_COMPLETIONS';

type TailoredFlow = { type: 'Strategy'; strategyKey: string };

type Completions = Record<string, boolean>;

const read = async () => (await jsonStorage.get<Completions>(ONBOARD_COMPLETIONS)) ?? {};

export const getOnboardingFlowCompletionStatus = async (flow: TailoredFlow) =>
  (await read())[JSON.stringify(flow)] || false;

export const setOnboardingFlowCompletionStatus = async (flow: TailoredFlow, isCompleted: boolean) => {
  await jsonStorage.set(ONBOARD_COMPLETIONS, { ...(await read()), [JSON.stringify(flow)]: isCompleted });
};

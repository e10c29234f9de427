import type { RouteParams } from '../../../core/navigation/routes';
import type { UserRecord } from '../../../core/user/userState';
import type { OnboardingStateFragment } from '../../../graphql/generated/operations';
import { isJsonObject } from '../../../utils/json';
import { type ChapterContent, readSplash } from './steps';

export type Progress = {
  isSplashDue: boolean;
  user: UserRecord | null;
  isPushStepDue: boolean;
  /** Undefined until it is loaded, which only happens once all earlier steps are done. */
  onboardingState?: OnboardingStateFragment | null;
};

type PageWithoutParams = 'PostLoginSplash' | 'PhoneNumberEntry' | 'RegisterBirthday' | 'PushNotifications';

type FundingPage = 'OnboardingInitialFunding' | 'OnboardingInitialCashFunding' | 'OnboardingInitialMenuFunding';

type FundingStep = { [Page in FundingPage]: { page: Page; params: RouteParams[Page] } }[FundingPage];

export type Step =
  | { kind: 'page'; page: PageWithoutParams }
  | { kind: 'chapter'; chapter: ChapterContent }
  | ({ kind: 'funding'; accountId: string } & FundingStep)
  | { kind: 'home' };

const home: Step = { kind: 'home' };

/** Page of the first missing detail. */
export const getAccountSetupAction = (user: UserRecord | null): PageWithoutParams | null => {
  const { phone, birthday } = user?.onboardingInfo ?? {};
  if (!phone) return 'PhoneNumberEntry';
  return birthday ? null : 'RegisterBirthday';
};

const textOr = <Other>(value: unknown, other: Other) => (typeof value === 'string' && value ? value : other);

const fundingStep = (screenId: string | null | undefined, params: unknown): Step => {
  if (!isJsonObject(params)) return home;
  const accountId = textOr(params.accountId, undefined);
  if (!accountId) return home;
  const splash = readSplash(params.splash);
  const common = { kind: 'funding', accountId } as const;
  switch (screenId) {
    case 'InitialFunding': {
      const isFundingInSpecificStrategy = params.isFundingInSpecificStrategy === true;
      return {
        ...common,
        page: 'OnboardingInitialFunding',
        params: { accountId, splash, isFundingInSpecificStrategy },
      };
    }
    case 'InitialCashFunding':
      return { ...common, page: 'OnboardingInitialCashFunding', params: { accountId, splash } };
    case 'InitialMenuFunding': {
      const velorMenuChoice = textOr(params.velorMenuChoice, undefined);
      return { ...common, page: 'OnboardingInitialMenuFunding', params: { accountId, splash, velorMenuChoice } };
    }
    default:
      return home;
  }
};

/** Finds the next step. Undefined when the service's `onboardingState` is needed and not loaded yet. */
export const nextStep = ({ isSplashDue, user, isPushStepDue, onboardingState }: Progress): Step | undefined => {
  if (isSplashDue) return { kind: 'page', page: 'PostLoginSplash' };
  const setup = getAccountSetupAction(user);
  if (setup) return { kind: 'page', page: setup };
  if (isPushStepDue) return { kind: 'page', page: 'PushNotifications' };
  if (onboardingState === undefined) return undefined;
  if (onboardingState?.__typename === 'NavigateToScreenUiAction') {
    const { destination } = onboardingState;
    return fundingStep(destination?.screenId, destination?.params);
  }
  if (onboardingState?.__typename !== 'OnboardingProgress' || !onboardingState.formSchema) return home;
  const { chapterId, formSchema, validationSchema, values } = onboardingState;
  return { kind: 'chapter', chapter: { id: chapterId ?? '', formSchema, validationSchema, values } };
};

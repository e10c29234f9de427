import type { FormSchemaFragment } from '../../../graphql/generated/operations';
import { isJsonObject, textOf } from '../../../sdui/json';

/** A group of questions, as the service describes them. */
export type ChapterContent = {
  id: string;
  formSchema: FormSchemaFragment;
  /** A JSON Schema of the answers. */
  validationSchema: unknown;
  /** What is known already. */
  values: unknown;
};

export type ChapterParams = ChapterContent & {
  /** Each opening of a chapter starts a fresh form. */
  opening: number;
};

/** What a page says that asks for the first deposit. */
export type FundingSplash = Partial<Record<'title' | 'subtitle' | 'continueButtonLabel', string>>;

export const readSplash = (splash: unknown): FundingSplash | undefined =>
  isJsonObject(splash)
    ? {
        title: textOf(splash.title),
        subtitle: textOf(splash.subtitle),
        continueButtonLabel: textOf(splash.continueButtonLabel),
      }
    : undefined;

declare module '../../../core/navigation/routes' {
  interface RouteParams {
    PhoneNumberVerification: { phoneNumber: string; token: string };
    OnboardingChapterIntro: ChapterParams;
    OnboardingChapter: ChapterParams;
    OnboardingInitialFunding: { accountId?: string; splash?: FundingSplash; isFundingInSpecificStrategy?: boolean };
    OnboardingInitialCashFunding: { accountId?: string; splash?: FundingSplash };
    OnboardingInitialMenuFunding: { accountId?: string; splash?: FundingSplash; velorMenuChoice?: string };
    OnboardingInvest: { accountId?: string };
    /** What its button does in place of leading to the next step. */
    ExploreStrategies: { onTapClick?: () => void };
  }
}

import type { FormSchemaFragment } from '../../../graphql/generated/operations';
import { isJsonObject, textOf } from '../../../utils/json';

/** Group of questions that the service describes. */
export type ChapterContent = {
  id: string;
  formSchema: FormSchemaFragment;
  /** JSON Schema of the answers. */
  validationSchema: unknown;
  /** Answers that are already known. */
  values: unknown;
};

export type ChapterParams = ChapterContent & {
  /** Counts how often chapters were opened: each opening starts an empty form. */
  opening: number;
};

/** Texts of a page that asks for the first deposit. */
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
    /** Replaces the button's default action, which continues with the next step. */
    ExploreStrategies: { onTapClick?: () => void };
  }
}

import type {
  AccountRolloverInvestmentIntentQuery,
  RetirementRolloverQuery,
} from '../../../graphql/generated/operations';

/** A page of a rollover as the service composes it. Each part may be missing. */
export type RolloverPage = NonNullable<RetirementRolloverQuery['retirementRollover']>;

export type BodySection = NonNullable<RolloverPage['bodySection']>[number];

export type SectionOf<Name extends BodySection['__typename']> = Extract<BodySection, { __typename: Name }>;

/** In what the money of a rollover will be invested. */
export type InvestmentIntent = NonNullable<
  NonNullable<AccountRolloverInvestmentIntentQuery['accountRolloverInvestmentIntent']>['investmentIntent']
>;

/** Whether money may still come: what becomes of it then is worth telling. */
export const isUnderWay = ({ bodySection }: RolloverPage) => {
  const timelines = (bodySection ?? []).flatMap((section) =>
    section.__typename === 'TimelineSteps' ? [section.timelineSteps ?? []] : [],
  );
  return timelines.some((steps) => !steps.length || steps.some(({ isCompleted }) => !isCompleted));
};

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

const timelinesOf = ({ bodySection }: RolloverPage) =>
  (bodySection ?? []).flatMap((section) =>
    section.__typename === 'TimelineSteps' ? [section.timelineSteps ?? []] : [],
  );

/** Whether the page follows a rollover. */
export const hasTimeline = (page: RolloverPage) => timelinesOf(page).length > 0;

/** Nothing is to come any more, so nobody need hear what would become of it. */
export const isOver = (page: RolloverPage) =>
  timelinesOf(page).some((steps) => steps.length > 0 && steps.every(({ isCompleted }) => isCompleted));

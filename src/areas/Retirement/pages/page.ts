import type {
  AccountRolloverInvestmentIntentQuery,
  RetirementRolloverQuery,
} from '../../../graphql/generated/operations';

/** Page of a rollover, composed by the service. Each part may be missing. */
export type RolloverPage = NonNullable<RetirementRolloverQuery['retirementRollover']>;

export type BodySection = NonNullable<RolloverPage['bodySection']>[number];

export type SectionOf<Name extends BodySection['__typename']> = Extract<BodySection, { __typename: Name }>;

/** Planned investment of a rollover's money. */
export type InvestmentIntent = NonNullable<
  NonNullable<AccountRolloverInvestmentIntentQuery['accountRolloverInvestmentIntent']>['investmentIntent']
>;

const timelinesOf = ({ bodySection }: RolloverPage) =>
  (bodySection ?? []).flatMap((section) =>
    section.__typename === 'TimelineSteps' ? [section.timelineSteps ?? []] : [],
  );

/** Whether the page shows the progress of a rollover. */
export const hasTimeline = (page: RolloverPage) => timelinesOf(page).length > 0;

/** Whether all steps are completed. The planned investment is then no longer shown. */
export const isOver = (page: RolloverPage) =>
  timelinesOf(page).some((steps) => steps.length > 0 && steps.every(({ isCompleted }) => isCompleted));

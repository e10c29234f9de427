import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';

/** Stands in for a page of a flow that lacks what it needs. */
export const ErrorBoundaryFallback = () => <ErrorSimplePage screenName="FundingV3/ErrorBoundaryFallback" />;

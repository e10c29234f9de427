import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';

/** Error page for a page of a flow that lacks its data. */
export const ErrorBoundaryFallback = () => <ErrorSimplePage screenName="FundingV3/ErrorBoundaryFallback" />;

import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';

import { reportError } from '../../core/reporting/errors';
import { generalLogger } from '../../core/reporting/loggers';

type BoundaryProps = {
  /** What is drawn in place of an area that failed; nothing unless given. */
  fallback?: ReactNode;
  tags?: Record<string, string>;
  context?: Record<string, Record<string, unknown>>;
  /** What the area is drawn from: when that changes, it gets another chance. */
  source?: unknown;
};

type BoundaryState = { hasError: boolean; source?: unknown };

/** Keeps a failure while drawing from taking more than this area with it. */
export class ErrorBoundary extends Component<PropsWithChildren<BoundaryProps>, BoundaryState> {
  static getDerivedStateFromError = () => ({ hasError: true });

  static getDerivedStateFromProps = ({ source }: BoundaryProps, state: BoundaryState) =>
    source === state.source ? null : { source, hasError: false };

  override state: BoundaryState = { hasError: false };

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    const { tags, context } = this.props;
    generalLogger.error('Uncaught error: ', error, info);
    void reportError(error instanceof Error ? error.message : String(error), { error, info }, { tags, context }).catch(
      () => {},
    );
  }

  override render() {
    const { fallback = null, children } = this.props;
    return this.state.hasError ? fallback : children;
  }
}

export const withErrorBoundary = <Props extends object>(Content: ComponentType<Props>, boundary: BoundaryProps) => {
  const WithErrorBoundary = (props: Props) => (
    <ErrorBoundary {...boundary}>
      <Content {...props} />
    </ErrorBoundary>
  );
  return WithErrorBoundary;
};

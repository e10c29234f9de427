import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';

import { reportError } from '../../core/reporting/errors';
import { generalLogger } from '../../core/reporting/loggers';

type BoundaryProps = {
  /** Rendered instead of the failed children; nothing by default. */
  fallback?: ReactNode;
  tags?: Record<string, string>;
  context?: Record<string, Record<string, unknown>>;
  /** Data that the children render. When it changes, they are tried again. */
  source?: unknown;
};

type BoundaryState = { hasError: boolean; source?: unknown };

/** Limits a rendering error to these children. */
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

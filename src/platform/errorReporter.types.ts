type ReportLevel = 'debug' | 'info' | 'warning' | 'error';

export interface ErrorReporter {
  start: (options: { dsn: string; environment: string; release: string }) => void;
  captureException: (
    error: unknown,
    details?: { tags?: Record<string, string | boolean>; contexts?: Record<string, Record<string, unknown>> },
  ) => void;
  captureMessage: (message: string, details?: { level?: ReportLevel; extra?: Record<string, unknown> }) => void;
  /** Adds a note to the next report. */
  addBreadcrumb: (note: { message: string; level: ReportLevel; data?: Record<string, unknown> }) => void;
  setUser: (user: { id: string; email: string } | null) => void;
  setContext: (name: string, context: Record<string, unknown>) => void;
  /** Starts a timer. The returned function stops it. */
  startTransaction: (name: string) => () => void;
}

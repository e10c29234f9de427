import type { PropsWithChildren } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { generalLogger } from '../../../core/reporting/loggers';
import { RefreshablePage } from './RefreshablePage';
import type { Refresh } from './refreshContext';

type PageContainerProps = PropsWithChildren<{
  /** Name of the page in session recordings. */
  name: string;
  refreshable?: boolean;
  refresh?: Refresh;
  onPull?: () => void;
  autoRefreshOnForeground?: boolean;
}>;

export const PageContainer = ({
  name,
  refreshable = false,
  refresh,
  onPull,
  autoRefreshOnForeground = false,
  children,
}: PageContainerProps) => {
  if (name === '') throwErrorSafe(new Error('Please include a name for PageContainer'));
  generalLogger.debug(`PageContainer rerendered for ${name}`);
  const page = (
    <FullStoryView name={name} fillParent>
      {children}
    </FullStoryView>
  );
  return refreshable ? (
    <RefreshablePage topLevelRefresh={refresh} onPull={onPull} autoRefreshOnForeground={autoRefreshOnForeground}>
      {page}
    </RefreshablePage>
  ) : (
    page
  );
};

import type { FunctionComponent } from 'react';

interface AssetsListProps {
  coreQuery: object;
  /** Absent while it loads. */
  performanceQuery?: object;
  disableFirstDivider?: boolean;
  alwaysShowStrategyColors?: boolean;
}

/** What the account is invested in. Not drawn yet. */
export const BlendedHomeAccountViewAssetsList: FunctionComponent<AssetsListProps> = () => null;

export const AssetsListSkeleton = () => null;

import { useContentUntilClosed } from '../../../../design/widgets/drawer/useContentUntilClosed';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { BasicMoreInfoDrawer } from './BasicMoreInfoDrawer';
import { FundDetailsDrawer } from './FundDetailsDrawer';

export const YieldboxMoreInfo_YieldboxPerformance_Fragment = graphql(`
  fragment YieldboxMoreInfo_YieldboxPerformance_Fragment on MoreInfo {
    __typename
    ... on BasicMoreInfo {
      ...YieldboxBasicMoreInfo_YieldboxPeformance_Fragment
    }
    ... on FundMoreInfo {
      ...FundDetailsDrawer_FundMoreInfo
    }
  }
`);

export type MoreInfo = FragmentType<typeof YieldboxMoreInfo_YieldboxPerformance_Fragment>;

type MoreInfoDrawerProps = { drawerInfo: MoreInfo; show: boolean; onDismiss: () => void };

/** Drawer for the given type of explanation. It stays mounted while it is closed. */
export const MoreInfoDrawer = ({ drawerInfo, ...controls }: MoreInfoDrawerProps) => {
  const info = getFragmentData(YieldboxMoreInfo_YieldboxPerformance_Fragment, drawerInfo);
  switch (info.__typename) {
    case 'BasicMoreInfo':
      return <BasicMoreInfoDrawer {...controls} drawerInfo={info} />;
    case 'FundMoreInfo':
      return <FundDetailsDrawer {...controls} fund={info} />;
  }
};

type YieldboxDrawerProps = { drawerInfo?: MoreInfo | null; onDismiss: () => void };

/** Drawer that is open while `drawerInfo` is set. */
export const YieldboxDrawer = ({ drawerInfo = null, onDismiss }: YieldboxDrawerProps) => {
  const shownInfo = useContentUntilClosed(drawerInfo);
  return shownInfo && <MoreInfoDrawer drawerInfo={shownInfo} show={drawerInfo !== null} onDismiss={onDismiss} />;
};

import { StyleSheet } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { useRecentTransferActivity } from '../../../Activity/shared/recentActivity/useRecentTransferActivity';
import { AssetsListSkeleton } from '../../account/assets/skeletons';

export type SingleAccountProps = {
  accountId: string;
  /** Numbers of strategies that hold money, for the placeholder of their list. */
  fundedPerGroup: number[];
};

/** As high as the account's recent activity and its strategies, whose code is still loading. */
export const SingleAccountPlaceholder = ({ accountId, fundedPerGroup }: SingleAccountProps) => {
  const { shouldShow: hasActivity } = useRecentTransferActivity({ accountId });
  return (
    <>
      {hasActivity && <BorderedBox style={styles.activity} />}
      <Spacer.V spacing={hasActivity ? 3 : 5} />
      <AssetsListSkeleton strategiesPerGroup={fundedPerGroup} />
    </>
  );
};

const styles = StyleSheet.create({ activity: { height: 56 } });

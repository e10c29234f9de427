/*
 * Shows the investor's total as a headline. A missing userCapital is passed on as undefined, not
 * as zero. memo skips the render while the user reference stays the same.
 */
import { memo } from 'react';

import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { MoneyHeadline } from '../../performance/MoneyHeadline';

const BalanceFragment = graphql(`
  fragment UserBalance_UserFragment on User {
    userCapital {
      id
      total
    }
  }
`);

export const UserBalance = memo(({ user }: { user: FragmentType<typeof BalanceFragment> }) => (
  <MoneyHeadline total={getFragmentData(BalanceFragment, user).userCapital?.total} />
));

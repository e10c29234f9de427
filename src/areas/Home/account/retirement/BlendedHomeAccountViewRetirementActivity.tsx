import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { isRetirementAccount } from './accountTypes';
import { RetirementRolloverActivitySection } from './RetirementRolloverActivitySection';

const ActivityFragment = graphql(`
  fragment BlendedHomeAccountViewRetirementActivity_QueryFragment on Query {
    account(accountId: $accountId) {
      accountId
      accountType
    }
  }
`);

export const BlendedHomeAccountViewRetirementActivity = ({
  coreQuery,
}: {
  coreQuery: FragmentType<typeof ActivityFragment>;
}) => {
  const { account } = getFragmentData(ActivityFragment, coreQuery);
  if (!account?.accountId || !isRetirementAccount(account.accountType)) return null;
  return <RetirementRolloverActivitySection accountId={account.accountId} />;
};

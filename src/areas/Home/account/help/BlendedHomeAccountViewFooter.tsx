import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { FaqTopic } from '../../../../graphql/generated/schema';
import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { FAQSection } from '../../../../sdui/faq/FAQSection';
import { isRetirementAccount } from '../retirement/accountTypes';
import { ExploreOurHelpCenter, ScheduleCallCell } from './HelpCells';

const FooterQuery = graphql(`
  query BlendedHomeAccountViewFooterQuery($accountId: String!) {
    account(accountId: $accountId) {
      id
      accountType
    }
  }
`);

const BlendedHomeRetirementGetHelp = () => (
  <>
    <VelorText.Heading3>Have a Question?</VelorText.Heading3>
    <Spacer.V spacing={2} />
    <ScheduleCallCell title="Retirement Concierge" subtitle="Schedule a call to discuss your IRA" />
    <Divider />
    <ExploreOurHelpCenter />
    <Spacer.V spacing={10} />
  </>
);

/** Help for the account: FAQs, or a call with the retirement team. */
export const BlendedHomeAccountViewFooter = ({ accountId }: { accountId: string }) => {
  const { data } = useQuery(FooterQuery, { variables: { accountId }, skip: !accountId });
  if (!data) return null;
  return (
    <>
      <Spacer.V spacing={8} />
      {isRetirementAccount(data.account?.accountType) ? (
        <BlendedHomeRetirementGetHelp />
      ) : (
        <FAQSection topic={FaqTopic.FUNDED_HOME} />
      )}
    </>
  );
};

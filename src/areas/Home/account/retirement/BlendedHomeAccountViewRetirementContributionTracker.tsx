import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { FillBar } from '../../../../design/widgets/basics/FillBar';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { isRetirementAccount } from './accountTypes';

const TrackerQuery = graphql(`
  query BlendedHomeAccountViewRetirementContributionTrackerQuery($accountId: String!) {
    account(accountId: $accountId) {
      id
      accountType
      accountId
      limits {
        _CACHE_ID
        ira {
          _CACHE_ID
          lastYear {
            _CACHE_ID
            maximumAnnually
            remainingContribution
            ageGte50
          }
          maximumACH
          thisYear {
            _CACHE_ID
            maximumAnnually
            remainingContribution
            ageGte50
          }
        }
      }
    }
  }
`);

const Title = () => {
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <Row.SpaceBetween>
      <VelorText.Heading3 style={styles.title}>Annual Contribution Tracker</VelorText.Heading3>
      <Buttons.Icon icon="InfoCircle" iconWidth={20} iconHeight={20} hitSlop={20} onPress={toggle} />
      <Drawer show={isOpen} onDismiss={toggle} title="Contribution Tracker Details">
        <Spacer.V spacing={4} />
        <Drawer.Text>
          IRA contribution limits are cumulative across all IRAs held by an individual, and you are responsible for
          ensuring that your total contributions do not exceed the annual limit.
        </Drawer.Text>
        <Spacer.V spacing={6} />
        <Buttons.Alternate text="Close" onPress={toggle} />
      </Drawer>
    </Row.SpaceBetween>
  );
};

const Amount = ({ amount, label, isLast = false }: { amount: number; label: string; isLast?: boolean }) => (
  <View style={isLast && styles.last}>
    <VelorText.BodyOne>{numberFormat.formatAsDollars(amount, 0)}</VelorText.BodyOne>
    <VelorText.Caption>{label}</VelorText.Caption>
  </View>
);

type TrackerProps = {
  accountId: string;
  /** Keeps room for the tracker while it loads. */
  isExpected?: boolean;
};

/** How much of this year's limit for retirement accounts has been paid in. */
export const BlendedHomeAccountViewRetirementContributionTracker = ({ accountId, isExpected }: TrackerProps) => {
  const borderColor = useColor('surface.divider');
  // Always refetch: contributions to other accounts count towards the limit, too.
  const options = { variables: { accountId }, skip: !accountId, fetchPolicy: 'cache-and-network' } as const;
  const { data, loading } = useQuery(TrackerQuery, options);
  const account = data?.account;
  const thisYear = account?.limits?.ira?.thisYear;
  if (!data && loading && isExpected) return <View style={styles.missing} />;
  if (!isRetirementAccount(account?.accountType) || !thisYear?.maximumAnnually) return null;
  const { maximumAnnually: limit, remainingContribution } = thisYear;
  const contributed = limit - (remainingContribution ?? 0);
  return (
    <View style={[styles.block, { borderColor }]}>
      <Title />
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo color="text.secondary">
        Your contribution limit is combined across all of your IRA accounts.
      </VelorText.BodyTwo>
      <Spacer.V spacing={5} />
      <Row.SpaceBetween>
        <Amount amount={contributed} label="Contributed on Velor" />
        <Amount amount={limit} label="Limit" isLast />
      </Row.SpaceBetween>
      <Spacer.V spacing={2} />
      <FillBar part={contributed} whole={limit} />
    </View>
  );
};

const styles = StyleSheet.create({
  missing: { height: 216 },
  block: { paddingVertical: 32, borderBottomWidth: 1 },
  title: { flexShrink: 1 },
  last: { alignItems: 'flex-end' },
});

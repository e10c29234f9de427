import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { WithdrawalDelayDetails } from './DelayTimeline';
import type { Hold } from './timing';

const AMLDrawer_Query = graphql(`
  query AMLDrawer_Query(
    $accountId: String!
    $withdrawalAmount: Float
    $withdrawalDate: Date
    $availableToWithdraw: Float
    $holdExpiration: Date
    $sourceId: String
  ) {
    amlDrawer(
      accountId: $accountId
      withdrawalAmount: $withdrawalAmount
      withdrawalDate: $withdrawalDate
      availableToWithdraw: $availableToWithdraw
      holdExpiration: $holdExpiration
      sourceId: $sourceId
    ) {
      title
      subtitle
      steps {
        title
        steps {
          title
          details
        }
      }
    }
  }
`);

type WithdrawalDelayDrawerProps = {
  show: boolean;
  onDismiss: () => void;
  accountId: string;
  sourceId?: string;
  withdrawalAmount: number;
  amlHoldInfo: Hold;
};

/** Shows the service's explanation of a hold. */
export const WithdrawalDelayDrawer = ({
  show,
  onDismiss,
  accountId,
  sourceId,
  withdrawalAmount,
  amlHoldInfo: { availableToWithdraw, holdExpiration },
}: WithdrawalDelayDrawerProps) => {
  const [withdrawalDate] = useState(() => new Date().toISOString());
  const { data } = useQuery(AMLDrawer_Query, {
    variables: { accountId, sourceId, withdrawalDate, withdrawalAmount, availableToWithdraw, holdExpiration },
    skip: !sourceId,
  });
  const explanation = data?.amlDrawer;
  return (
    <Drawer.Native show={show} onDismiss={onDismiss} title="Withdrawal Delay" padSafeArea>
      <VelorPadded horizontalOnly useFlex={false} style={styles.header}>
        <AppBar.CenteredTitleRow verticalAlign="center" left={<BackButton onPress={onDismiss} />} />
      </VelorPadded>
      <ScrollView>
        <VelorPadded>
          {explanation && (
            <WithdrawalDelayDetails
              title={explanation.title}
              subtitle={explanation.subtitle}
              timelineDetails={explanation.steps}
            />
          )}
        </VelorPadded>
      </ScrollView>
    </Drawer.Native>
  );
};

const styles = StyleSheet.create({ header: { paddingTop: 8 } });

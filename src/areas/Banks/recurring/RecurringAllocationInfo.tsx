import { StyleSheet } from 'react-native';

import { graphQLErrors } from '../../../core/graphql/errors';
import { useSelector } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { TemplateElements } from '../../../design/widgets/page/templates';
import { useUpcomingTransferInfoQuery } from '../../../graphql/generated/operations';
import { AllocationList } from '../../Activity/shared/allocation/AllocationList';
import { areRecurringKnown, getRecurringTransferById } from '../shared/automaticDepositsState';
import { NO_LONGER_THERE } from './automaticDeposits';

type AllocationInfoProps = {
  recurringTransferId: string;
  /** Called before a row opens its page. */
  onAssetPressCallback?: () => void;
};

/** Shows how the next deposit will be invested. */
export const RecurringAllocationInfo = ({ recurringTransferId, onAssetPressCallback }: AllocationInfoProps) => {
  const { data, loading, error } = useUpcomingTransferInfoQuery({
    variables: { input: { recurringTransferId } },
    fetchPolicy: 'cache-and-network',
  });
  const isUnlisted = useSelector(
    (state) => areRecurringKnown(state) && !getRecurringTransferById(state, recurringTransferId),
  );
  // It was deleted elsewhere: don't keep showing its date.
  if (isUnlisted && graphQLErrors(error).length) {
    return (
      <TemplateElements.Body disableScroll style={styles.alone}>
        <VelorText.BodyOne centered color="text.secondary">
          {NO_LONGER_THERE}
        </VelorText.BodyOne>
      </TemplateElements.Body>
    );
  }
  const details = data?.upcomingTransferInfo?.details;
  return <AllocationList {...details} loading={loading && !data} onAssetPressCallback={onAssetPressCallback} />;
};

const styles = StyleSheet.create({ alone: { justifyContent: 'center' } });

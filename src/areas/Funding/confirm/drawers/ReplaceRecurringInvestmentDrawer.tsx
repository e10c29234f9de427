import { StyleSheet } from 'react-native';

import { useSelector } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { getRecurring, isLevelfill } from '../../../Banks/shared/automaticDepositsState';
import { useFundingFlowContext } from '../../shared/useFundingFlowContext';

type ReplaceRecurringInvestmentDrawerProps = {
  show: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  requestInFlight: boolean;
};

/** Asks before a new schedule replaces the account's present one. */
export const ReplaceRecurringInvestmentDrawer = ({
  show,
  onDismiss,
  onConfirm,
  requestInFlight,
}: ReplaceRecurringInvestmentDrawerProps) => {
  const { accountId } = useFundingFlowContext().state;
  const current = useSelector((store) =>
    getRecurring(store).find((transfer) => transfer.accountId === accountId && !isLevelfill(transfer)),
  );
  if (!current) return null;
  return (
    <Drawer
      show={show}
      onDismiss={onDismiss}
      header={
        <>
          <VelorIcon.AlertTriangle width={36} height={36} colorSetting="text.issue" />
          <Spacer.V spacing={4} />
        </>
      }
      title="Do you want to update your recurring investment?"
    >
      <VelorText.BodyOne color="text.secondary">
        Your existing recurring investment will be overwritten with your new one. Any ongoing transactions will be
        completed.
      </VelorText.BodyOne>
      <Spacer.V spacing={6} />
      <BorderedBox style={styles.box}>
        <VelorText.SubtitleTwo>Your Current Investment Schedule</VelorText.SubtitleTwo>
        <Spacer.V spacing={1} />
        {current.uiDetails?.slice(0, 2).map(({ label, value }) => (
          <ListItem.Detail key={label} field={label} value={value} />
        ))}
      </BorderedBox>
      <Spacer.V spacing={8} />
      <VDLButton
        variant="primary"
        text="Yes, Overwrite Existing Schedule"
        loading={requestInFlight}
        onPress={onConfirm}
      />
      <Spacer.V spacing={2} />
      <VDLButton variant="tertiary" text="No, Go Back" onPress={onDismiss} />
    </Drawer>
  );
};

const styles = StyleSheet.create({ box: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 } });

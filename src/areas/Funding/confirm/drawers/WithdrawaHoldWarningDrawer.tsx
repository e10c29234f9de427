import { addDays, format } from 'date-fns';

import { arrivalDays } from '../../../../core/format/arrivalDays';
import { numberFormat } from '../../../../core/format/numberFormat';
import { readDate } from '../../../../core/format/readDate';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { AmlFromDeposit_QueryQuery } from '../../../../graphql/generated/typed/graphql';

type Hold = NonNullable<AmlFromDeposit_QueryQuery['amlFromDeposit']>;

const arrivalOf = (holdExpiration: string) => {
  const days = arrivalDays({ isHeld: true }).map((count) => format(addDays(readDate(holdExpiration), count), 'MMM d'));
  return ` The new arrival would be ${days.join(' - ')}.`;
};

type WithdrawaHoldWarningDrawerProps = {
  show: boolean;
  hold?: Hold | null;
  sourceLabel: string;
  onConfirm: () => void;
  onDismiss: () => void;
};

/** Warns that a deposit would delay a pending withdrawal. */
export const WithdrawaHoldWarningDrawer = ({
  show,
  hold,
  sourceLabel,
  onConfirm,
  onDismiss,
}: WithdrawaHoldWarningDrawerProps) => {
  if (!hold) return null;
  const { withdrawalAmount, holdExpiration } = hold;
  const amount = typeof withdrawalAmount === 'number' ? ` of ${numberFormat.formatAsDollars(withdrawalAmount)}` : '';
  return (
    <Drawer.Short show={show} onDismiss={onDismiss} label="Are you sure?">
      <VelorText.SubtitleOne color="accent.core">Are you sure?</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      <VelorText.Heading2>This bank transfer will delay your recent withdrawal</VelorText.Heading2>
      <Spacer.V spacing={4} />
      <VelorText.BodyOne color="text.secondary">
        {`Due to regulatory requirements, investing from ${sourceLabel} will require a hold on your recent withdrawal${amount}.`}
        {holdExpiration ? arrivalOf(holdExpiration) : ''}
      </VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text="Submit Investment" onPress={onConfirm} />
      <Spacer.V spacing={2} />
      <VDLButton variant="tertiary" text="Cancel" onPress={onDismiss} />
    </Drawer.Short>
  );
};

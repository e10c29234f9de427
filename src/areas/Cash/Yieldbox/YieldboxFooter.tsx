/*
 * Shows a Transfer button that opens a drawer with the ways to move money for one account. Button
 * and drawer share one flag, which is cleared when the drawer is dismissed or an option has been
 * pressed.
 */
import { useState } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';
import { AssetTypeButton } from '../../../design/widgets/buttons/AssetTypeButton';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { TransferFundsBody } from '../../Funding/shared/transferFunds/TransferFundsBody';
import { TRANSFER_OPTIONS } from '../../Funding/shared/transferFunds/transferOptions';

const { DEPOSIT, RECURRING, INVEST, WITHDRAWAL } = TRANSFER_OPTIONS;
/**
 * Built once for the module, so the drawer's body gets the same array on every render.
 */
const options = [DEPOSIT, RECURRING, INVEST, WITHDRAWAL];

/**
 * The hook is the condition itself and runs on every render. It changes only the design of the
 * button; label and handler stay the same.
 */
const TransferButton = ({ onPress }: { onPress: () => void }) =>
  useFendoEnabled() ? (
    <AssetTypeButton assetTypeColor="cash" buttonProps={{ variant: 'primary', onPress }} label="Transfer" />
  ) : (
    <Buttons.Primary active text="Transfer" onPress={onPress} />
  );

/** Buttons that move money into the account's cash and out of it. */
export const YieldboxFooter = ({ accountId }: { accountId: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  // Also passed as onAfterPress; otherwise choosing an option would leave the flag set and the
  // drawer open.
  const close = () => setIsOpen(false);
  return (
    <>
      <TransferButton onPress={() => setIsOpen(true)} />
      <Drawer show={isOpen} onDismiss={close} label="Transfer">
        <Spacer.V spacing={4} />
        <VelorText.Heading3 centered>Transfer</VelorText.Heading3>
        <Spacer.V spacing={4} />
        <TransferFundsBody accountId={accountId} transferFundsOptions={options} onAfterPress={close} />
        <Spacer.V spacing={8} />
      </Drawer>
    </>
  );
};

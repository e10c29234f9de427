import { numberFormat } from '../../../core/format/numberFormat';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { DrawerModal } from '../../../design/widgets/drawer/DrawerModal';
import { useGetCashApyTierForUserQuery } from '../../../graphql/generated/operations';
import { useCashStrategyName } from '../../Strategy/shared/cashName';

type DisclaimerCashAPYModalProps = { show: boolean; onAgree: () => void; onDismiss: () => void; accountId: string };

/** Explains the interest that cash earns in the account. */
export const DisclaimerCashAPYModal = ({ show, onAgree, onDismiss, accountId }: DisclaimerCashAPYModalProps) => {
  const interestRate = useGetCashApyTierForUserQuery().data?.getCashAPYTierForUser?.interestRate;
  const cashName = useCashStrategyName({ accountId });
  if (interestRate == null) return null;
  const rate = numberFormat.formatAsPercent(interestRate, 2, false);
  return (
    <DrawerModal show={show} onDismiss={onDismiss} title={`Your Velor ${cashName} will earn ${rate} APY`}>
      <Spacer.V spacing={4} />
      <VelorText.BodyOne color="text.secondary">
        {`All cash held on Velor is currently earning ${rate} interest. Your APY will be paid out monthly and immediately start earning\n${' '.repeat(8)}interest. Rates are subject to change.`}
      </VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text="Okay, understood" onPress={onAgree} />
    </DrawerModal>
  );
};
